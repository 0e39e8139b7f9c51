/** How a list of widgets, whose heights nobody knows beforehand, draws only what is near. */
export const pageListProps = { windowSize: 7 };
