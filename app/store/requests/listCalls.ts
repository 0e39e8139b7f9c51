/** Loads a page and tells whether that went well. It stores its answer only while it `isCurrent`. */
type PageLoad = (isCurrent: () => boolean) => Promise<boolean>;

/**
 * Keeps the calls for one paged list in order. A first page overtakes whatever is on its way, and who waited for that
 * hears how the newer call went. A further page is asked for only while nothing is on its way.
 */
export function listCalls() {
  let newest = { isOver: true, outcome: Promise.resolve(true) };
  function first(load: PageLoad) {
    const own = { ...newest, isOver: false };
    newest = own;
    own.outcome = load(() => newest === own).then((isLoaded) => {
      own.isOver = true;
      return newest === own ? isLoaded : newest.outcome;
    });
    return own.outcome;
  }
  return { first, further: (load: PageLoad) => (newest.isOver ? first(load) : newest.outcome) };
}
