// Uses the browser's cipher, which needs no extra code at the start. Browsers only have it on HTTPS pages and on
// "localhost". Elsewhere, such as at another machine's network address, a library replaces it.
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
