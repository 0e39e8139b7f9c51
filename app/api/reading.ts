import * as v from "valibot";

/*
 * Fields for the schemas with which answers are read, where they enter the app. They are lenient: what can be mended
 * is, so that one odd field doesn't cost the shopper the page. Build records with `v.looseObject`, which passes unknown
 * fields on, and name only the fields that code relies on.
 */

/** A list isn't one, though valibot 1.6's own schemas for records would take it. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value);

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

/** An amount in the form that it came in, if it is a number at all. */
export const amount = v.pipe(
  asSent,
  v.check((value) => v.is(numeric, value)),
);

/** A yes or no, as each service writes it. */
export const flag = v.union([v.boolean(), v.number(), v.string()]);

/** The same as a boolean. */
export const yesOrNo = v.pipe(
  flag,
  v.transform((value) => ![false, 0, "", "0", "false"].includes(value)),
);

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

/** As `listOf`, for entries by name. */
export const mapOf = <Schema extends v.GenericSchema>(entry: Schema) =>
  v.pipe(
    v.record(v.string(), maybe(entry)),
    v.transform(
      (map) =>
        Object.fromEntries(Object.entries(map).filter(([, it]) => it !== undefined)) as Record<
          string,
          v.InferOutput<Schema>
        >,
    ),
  );

type Read<Fields extends v.ObjectEntries> = { [Name in keyof Fields]: v.InferOutput<Fields[Name]> };

/**
 * A `v.looseObject` whose fields are all `maybe`, apart from the required ones. Its type has only the named fields, so
 * that a misspelt one doesn't compile.
 */
export function recordOf<
  Fields extends v.ObjectEntries,
  Needed extends v.ObjectEntries = Record<never, never>,
>(fields: Fields, required?: Needed) {
  const lenient = Object.entries(fields).map(([name, field]) => [name, maybe(field)]);
  const schema = v.looseObject({ ...Object.fromEntries(lenient), ...required });
  return schema as unknown as v.GenericSchema<unknown, Partial<Read<Fields>> & Read<Needed>>;
}
