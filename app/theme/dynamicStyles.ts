/** The style while the condition holds. */
export const getDynamicStyles = <S>(condition: unknown, style: S) =>
  condition ? style : undefined;

export const getDynamicStyles2 = <A, B>(condition: unknown, first: A, second: B) =>
  condition ? first : second;

/** A style of one property, with the first value while the condition holds and else the second. */
export const getDynamicStyleValues = <K extends string, A, B>(
  condition: unknown,
  property: K,
  first: A,
  second: B,
) => ({ [property]: condition ? first : second }) as Record<K, A | B>;
