/*
 * Runs a home page poll and a game of guessing sixes, with its state in memory. Both game routes
 * rebuild tomorrow's games from the clock and `matchesTomorrow`, so an id given out by
 * `/games/info` is accepted by `/games/add` only as long as that day and number still yield it.
 */
import { Hono } from "hono";
import { DAY } from "../../app/utils/text/times";
import { type Asker, byAnyone, byCustomer } from "../http/callers";
import { ok, refuse } from "../http/envelope";

/**
 * Guesses are compared as text, from "00" to "30": "07" is found, "7" is not.
 */
const SIXES = Array.from({ length: 31 }, (_, count) => String(count).padStart(2, "0"));
const MATCHES = ["Halvik Hawks v Norquay Rovers", "Fenmoor Kings v Coast Mariners"];

let matchesTomorrow = MATCHES.length;

/** Each day has games of its own. */
function openGames() {
  // The "sv" locale writes year, month and day with dashes, so an id is those eight digits
  // followed by the match's place, from 1.
  const day = new Date(Date.now() + DAY).toLocaleDateString("sv");
  return MATCHES.slice(0, matchesTomorrow).map((name, at) => ({
    id_game: Number(`${day.replaceAll("-", "")}${at + 1}`),
    name,
    date: day,
  }));
}

/** How many shoppers stand on each side of a home page's poll. */
function poll(color1: unknown, color2: unknown) {
  // Steady for a whole day and between 35 and 65: on the 9th, 9 % 7 is 2, so the sides get 45 and
  // 55.
  const share = 35 + (new Date().getDate() % 7) * 5;
  return { [`${color1}`]: share, [`${color2}`]: 100 - share };
}

/** The poll and the sixes game, mounted at /api. */
export const games = new Hono<Asker>()
  .post("/games/info", byAnyone, (c) => {
    const { color1, color2 } = c.var.fields;
    return c.json(ok(color1 ? poll(color1, color2) : { filterData: SIXES, gameInfo: openGames() }));
  })
  .post("/games/add", byCustomer, (c) => {
    const { customer, fields } = c.var;
    const game = openGames().find(({ id_game }) => id_game === Number(fields.gameId));
    const sixes = SIXES.find((value) => value === fields.customerPrediction);
    if (!game) return c.json(refuse("GAME_CLOSED"));
    if (!sixes) return c.json(refuse("INVALID_PREDICTION"));
    // The first guess for a game stays; a second one doesn't replace it.
    if (customer.predictions?.[game.id_game]) return c.json(refuse("ALREADY_SUBMITTED"));
    customer.predictions = {
      ...customer.predictions,
      [game.id_game]: { sixes, mobile: customer.mobile },
    };
    return c.json(ok({}));
  });

/** `/dev/games?matches=1` sets how many matches there are tomorrow. */
export const gameSwitch = new Hono().get("/", (c) => {
  const { matches = "" } = c.req.query();
  if (/^[012]$/.test(matches)) matchesTomorrow = Number(matches);
  return c.json(openGames());
});
