// Hashes texts with this installation's key. Separate from `encryption.ts`, because every start waits for that file.
import { bytesToHex, utf8ToBytes } from "@noble/ciphers/utils.js";
import { hmac } from "@noble/hashes/hmac.js";
import { sha256 } from "@noble/hashes/sha2.js";
import { installationKey } from "./encryption";

/** Resolves with a hash as hexadecimal text. Without this installation's key, nobody can guess the text by trying. */
export const keyedHash = async (text: string): Promise<string> =>
  bytesToHex(hmac(sha256, await installationKey(), utf8ToBytes(text)));
