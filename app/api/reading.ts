import * as v from "valibot";

/*
 * Fields for the schemas with which answers are read, where they enter the app. They are lenient: what can be mended
 * is, so that one odd field doesn't cost the shopper the page. Build records with `v.looseObject`, which passes unknown
 * fields on, and name only the fields that code relies on.
 */

/** A text that must be there; a number becomes its text. */
export const text = v.pipe(v.union([v.string(), v.number()]), v.transform(String));

/** A number that must be there, also one written as a text. */
export const numeric = v.pipe(
  v.union([v.number(), v.pipe(v.string(), v.trim(), v.nonEmpty())]),
  v.transform(Number),
  v.finite(),
);

/** What goes back to a server, such as an id: it keeps the form that it came in. */
export const asSent = v.union([v.string(), v.number()]);

/** Absent when missing or unreadable. For amounts and payment states: unknown is never 0. */
export const maybe = <Schema extends v.GenericSchema>(schema: Schema) =>
  v.optional(v.fallback(v.optional(schema), undefined));

/** A text that is empty when missing or unreadable. */
export const textOrEmpty = v.fallback(text, "");

/** A list that is none is empty; an unusable entry is dropped, and its neighbours stay. */
export const listOf = <Schema extends v.GenericSchema>(entry: Schema) =>
  v.pipe(
    v.optional(v.unknown(), []),
    v.transform((list) =>
      (Array.isArray(list) ? list : []).flatMap((it): v.InferOutput<Schema>[] => {
        const { success, output } = v.safeParse(entry, it);
        return success ? [output] : [];
      }),
    ),
  );

/** As `listOf`, where the list is the answer's point: anything else is unreadable, not "nothing there". */
export const requiredListOf = <Schema extends v.GenericSchema>(entry: Schema) =>
  v.pipe(
    v.array(v.unknown()),
    v.transform((list) => v.parse(listOf(entry), list)),
  );
