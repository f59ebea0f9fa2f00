// AES-GCM: changed bytes or another key are noticed. A nonce may serve a key only once.
import { gcm } from "@noble/ciphers/aes.js";

export const seal = async (key: Uint8Array, nonce: Uint8Array, bytes: Uint8Array): Promise<Uint8Array> =>
  gcm(key, nonce).encrypt(bytes);

/** Rejects when the bytes weren't sealed with this key and nonce. */
export const unseal = async (key: Uint8Array, nonce: Uint8Array, sealed: Uint8Array): Promise<Uint8Array> =>
  gcm(key, nonce).decrypt(sealed);
