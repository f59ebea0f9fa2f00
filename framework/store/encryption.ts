// Encrypts texts with AES-GCM and a new nonce each time. The key belongs to this installation and is in the secure
// store.
import { bytesToHex, bytesToUtf8, concatBytes, hexToBytes, utf8ToBytes } from "@noble/ciphers/utils.js";
import { fromBase64, toBase64 } from "@/platform/crypto/base64";
import { seal, unseal } from "@/platform/crypto/cipher";
import { randomBytes } from "@/platform/crypto/random";
import * as secureStore from "@/platform/storage/secureStore";

const KEY_ITEM = "persist-key";
const KEY_LENGTH = 32;
const NONCE_LENGTH = 12;

let key: Promise<Uint8Array> | undefined;

async function loadKey(): Promise<Uint8Array> {
  const kept = await secureStore.get(KEY_ITEM);
  // With a damaged key, the app could save nothing, and accept no PIN.
  if (kept?.length === 2 * KEY_LENGTH && /^[\da-f]+$/i.test(kept)) return hexToBytes(kept);
  const made = randomBytes(KEY_LENGTH);
  await secureStore.set(KEY_ITEM, bytesToHex(made));
  return made;
}

export function installationKey(): Promise<Uint8Array> {
  key ??= loadKey().catch((error) => {
    key = undefined;
    throw error;
  });
  return key;
}

export async function encrypt(text: string): Promise<string> {
  const nonce = randomBytes(NONCE_LENGTH);
  return toBase64(concatBytes(nonce, await seal(await installationKey(), nonce, utf8ToBytes(text))));
}

/** Rejects if the record was encrypted with another key, or has changed. */
export async function decrypt(record: string): Promise<string> {
  const bytes = fromBase64(record);
  const nonce = bytes.subarray(0, NONCE_LENGTH);
  return bytesToUtf8(await unseal(await installationKey(), nonce, bytes.subarray(NONCE_LENGTH)));
}

/** For tests: the next use reads the key again. */
export function forgetKey(): void {
  key = undefined;
}
