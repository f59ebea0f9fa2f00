// The digits of a passcode are never kept, only their salted hash. Six digits are few, so it is made slow to guess.
import { pbkdf2Async } from "@noble/hashes/pbkdf2.js";
import { sha256 } from "@noble/hashes/sha2.js";
import { bytesToHex, hexToBytes } from "@noble/hashes/utils.js";
import { randomBytes } from "@/platform/random";
import type { PasscodeRecord } from "../actions/authActions";

const SALT_BYTES = 16;
/** About 0.3 s on phones. More would keep the customer waiting at every unlock. */
const ROUNDS = 5000;

async function hash(passcode: string, salt: Uint8Array): Promise<string> {
  return bytesToHex(await pbkdf2Async(sha256, passcode, salt, { c: ROUNDS, dkLen: 32 }));
}

export async function createPasscodeRecord(passcode: string): Promise<PasscodeRecord> {
  const salt = randomBytes(SALT_BYTES);
  return { passcodeHash: await hash(passcode, salt), passcodeSalt: bytesToHex(salt) };
}

export async function isPasscodeRight(passcode: string, stored: Partial<PasscodeRecord>): Promise<boolean> {
  const { passcodeHash, passcodeSalt } = stored;
  if (!passcodeHash || !passcodeSalt) return false;
  return (await hash(passcode, hexToBytes(passcodeSalt))) === passcodeHash;
}
