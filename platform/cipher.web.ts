// The browser's own cipher, which costs a start no code to load.
type Bytes = Uint8Array<ArrayBuffer>;

const load = (key: Bytes) => crypto.subtle.importKey("raw", key, "AES-GCM", false, ["encrypt", "decrypt"]);

export const seal = async (key: Bytes, iv: Bytes, bytes: Bytes): Promise<Uint8Array> =>
  new Uint8Array(await crypto.subtle.encrypt({ name: "AES-GCM", iv }, await load(key), bytes));

export const unseal = async (key: Bytes, iv: Bytes, sealed: Bytes): Promise<Uint8Array> =>
  new Uint8Array(await crypto.subtle.decrypt({ name: "AES-GCM", iv }, await load(key), sealed));
