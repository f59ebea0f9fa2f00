// The browser's disk: stores files by their path, in IndexedDB or, if there is none, in memory.

interface Disk {
  read(path: string): Promise<Blob | undefined>;
  write(path: string, file: Blob): Promise<void>;
  remove(path: string): Promise<void>;
  /** `folder` ends with "/". */
  removeFolder(folder: string): Promise<void>;
  clear(): Promise<void>;
}

const STORE = "files";

const settled = <T>(request: IDBRequest<T>): Promise<T> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error ?? new Error("The browser's database failed"));
  });

function databaseDisk(): Disk {
  let opened: Promise<IDBDatabase> | undefined;

  function open(): Promise<IDBDatabase> {
    const request = window.indexedDB.open("vimo-files", 1);
    request.onupgradeneeded = () => request.result.createObjectStore(STORE);
    return settled(request);
  }

  async function run<T>(mode: IDBTransactionMode, step: (store: IDBObjectStore) => IDBRequest<T>): Promise<T> {
    opened ??= open();
    const database = await opened;
    return settled(step(database.transaction(STORE, mode).objectStore(STORE)));
  }

  return {
    read: (path) => run("readonly", (store) => store.get(path) as IDBRequest<Blob | undefined>),
    write: async (path, file) => void (await run("readwrite", (store) => store.put(file, path))),
    remove: (path) => run("readwrite", (store) => store.delete(path)),
    removeFolder: (folder) => run("readwrite", (store) => store.delete(IDBKeyRange.bound(folder, `${folder}\uffff`))),
    clear: () => run("readwrite", (store) => store.clear()),
  };
}

function memoryDisk(): Disk {
  const files = new Map<string, Blob>();
  return {
    read: async (path) => files.get(path),
    write: async (path, file) => void files.set(path, file),
    remove: async (path) => void files.delete(path),
    removeFolder: async (folder) => {
      for (const path of [...files.keys()]) if (path.startsWith(folder)) files.delete(path);
    },
    clear: async () => files.clear(),
  };
}

export const disk: Disk = window.indexedDB ? databaseDisk() : memoryDisk();
