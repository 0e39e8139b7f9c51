// localStorage is too small for stored home pages and can't hold a key that scripts may use but not read.
const opened = new Promise<IDBDatabase>((resolve, reject) => {
  const request = indexedDB.open("qelmallora", 1);
  request.onupgradeneeded = () => {
    request.result.createObjectStore("texts");
    request.result.createObjectStore("keys");
  };
  request.onsuccess = () => resolve(request.result);
  request.onerror = () => reject(request.error);
});
opened.catch(() => undefined); // whoever reads hears of a failure, too

export async function inDatabase<T>(
  table: "texts" | "keys",
  mode: IDBTransactionMode,
  work: (store: IDBObjectStore) => IDBRequest<T>,
): Promise<T> {
  const transaction = (await opened).transaction(table, mode);
  const request = work(transaction.objectStore(table));
  return new Promise((resolve, reject) => {
    if (mode === "readonly") request.onsuccess = () => resolve(request.result);
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () => reject(transaction.error ?? request.error);
  });
}
