// The browser's own cipher, which costs a start no code to load. Browsers withhold it from pages without https, such as
// the app at the address of a machine in the same network.
type Bytes = Uint8Array<ArrayBuffer>;

const load = (key: Bytes) => crypto.subtle.importKey("raw", key, "AES-GCM", false, ["encrypt", "decrypt"]);

async function withoutBrowser(key: Bytes, iv: Bytes) {
  const { gcm } = await import("@noble/ciphers/aes.js");
  return gcm(key, iv);
}

export async function seal(key: Bytes, iv: Bytes, bytes: Bytes): Promise<Uint8Array> {
  if (!crypto.subtle) return (await withoutBrowser(key, iv)).encrypt(bytes);
  return new Uint8Array(await crypto.subtle.encrypt({ name: "AES-GCM", iv }, await load(key), bytes));
}

export async function unseal(key: Bytes, iv: Bytes, sealed: Bytes): Promise<Uint8Array> {
  if (!crypto.subtle) return (await withoutBrowser(key, iv)).decrypt(sealed);
  return new Uint8Array(await crypto.subtle.decrypt({ name: "AES-GCM", iv }, await load(key), sealed));
}
