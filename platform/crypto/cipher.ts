// Encrypts with AES-GCM, which detects changed bytes and wrong keys. Never use a nonce twice with the same key.
import { gcm } from "@noble/ciphers/aes.js";

export const seal = async (key: Uint8Array, nonce: Uint8Array, bytes: Uint8Array): Promise<Uint8Array> =>
  gcm(key, nonce).encrypt(bytes);

/** Rejects if the bytes were encrypted with another key or nonce. */
export const unseal = async (key: Uint8Array, nonce: Uint8Array, sealed: Uint8Array): Promise<Uint8Array> =>
  gcm(key, nonce).decrypt(sealed);
