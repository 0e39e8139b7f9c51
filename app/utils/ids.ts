/** Back ends send ids as numbers or as texts; the app keeps numbers. Anything else counts as 0, "none". */
export const toId = (value: unknown): number => Number(value) || 0;

export const isSameId = (one: unknown, other: unknown) => toId(one) === toId(other);

const SYMBOLS = "abcdef0123456789";
/** A random id for requests; the payment service knows it in this form. Not fit for secrets. */
export const uuid = () =>
  "xxxxxxx-xxxx-xxxx-xxxx-xxxxxxxxxxxx".replace(/x/g, () =>
    SYMBOLS.charAt(Math.floor(Math.random() * SYMBOLS.length)),
  );
