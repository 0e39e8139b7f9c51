/** What a custom shirt may have, with the names that shoppers read. */
export const COLLARS = { spread: "Spread", cutaway: "Cutaway", buttonDown: "Button Down" } as const;
export const FITS = { Slim: "Slim Fit", Regular: "Regular Fit", Relaxed: "Relaxed Fit" } as const;

type Collar = keyof typeof COLLARS;
type Fit = keyof typeof FITS;

/** Every collar in every fit, each with the name of its cut. */
export const SHIRT_CUTS = (Object.keys(COLLARS) as Collar[]).flatMap((collar) =>
  (Object.keys(FITS) as Fit[]).map((fit) => ({ collar, fit, cut: `${collar}${fit}` as const })),
);

/** Their rows for a table of cuts. */
export const shirtRows = <T>(row: (collar: Collar, fit: Fit) => T) =>
  Object.fromEntries(SHIRT_CUTS.map(({ collar, fit, cut }) => [cut, row(collar, fit)])) as Record<
    `${Collar}${Fit}`,
    T
  >;
