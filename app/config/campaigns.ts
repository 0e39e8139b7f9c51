/** Norquay's cricket campaign shows in its lists, its menu and its loader. */
export const showCricketItems = true;
