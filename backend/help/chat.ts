/*
 * Serves a chat page in two steps: a post keeps the shopper's name under a new id, and a get with
 * that id greets by name and lists questions that unfold to their answers.
 */
import { randomUUID } from "node:crypto";
import { Hono } from "hono";
import { html } from "hono/html";
import { TOPICS } from "../cms/features/help/topics";
import { type Asker, byAnyone } from "../http/callers";

/**
 * Held in memory and never cleared. After a restart an old id still opens the page, but without
 * the name.
 */
const names = new Map<string, string>();

/** The bot knows the first question of each topic of the FAQ. */
const QUESTIONS = TOPICS.flatMap(([, , questions]) => questions.slice(0, 1));

/**
 * Plain strings put into html are escaped, which matters for the name, as the caller sends it.
 */
const page = (name: string) => html`<!doctype html>
<meta name="viewport" content="width=device-width"><title>Chat</title>
<style>
  body { margin: 16px; font: 15px/1.4 sans-serif }
  p, summary { width: fit-content; max-width: 75%; margin: 10px 0; padding: 10px 14px; border-radius: 16px; background: #f0f0f0 }
  summary { margin-left: auto; border: 1px solid #282828; background: none; list-style: none; cursor: pointer }
  [open] summary { background: #282828; color: #fff }
</style>
<p>Hello${name && ` ${name}`}! How can we help you?</p>
${QUESTIONS.map(([question, answer]) => html`<details><summary>${question}</summary><p>${answer}</p></details>`)}`;

/** Stands in for the chat service, mounted at /chat. */
export const chat = new Hono<Asker>()
  .post("/", byAnyone, (c) => {
    const id = randomUUID();
    names.set(id, String(c.var.fields.userName ?? ""));
    return c.json({ id });
  })
  .get("/:id", (c) => c.html(page(names.get(c.req.param("id")) ?? "")));
