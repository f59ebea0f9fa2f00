// Only a salted hash of the PIN is stored. Six digits would be quick to guess from it, so the hash also needs this
// installation's key.
import { bytesToHex } from "@noble/hashes/utils.js";
import { keyedHash } from "@/framework/store/keyedHash";
import { randomBytes } from "@/platform/crypto/random";
import type { PasscodeRecord } from "../actions/authActions";

const SALT_BYTES = 16;

const hash = (passcode: string, salt: string): Promise<string> => keyedHash(`passcode ${salt} ${passcode}`);

export async function createPasscodeRecord(passcode: string): Promise<PasscodeRecord> {
  const passcodeSalt = bytesToHex(randomBytes(SALT_BYTES));
  return { passcodeHash: await hash(passcode, passcodeSalt), passcodeSalt };
}

export async function isPasscodeRight(passcode: string, stored: Partial<PasscodeRecord>): Promise<boolean> {
  const { passcodeHash, passcodeSalt } = stored;
  return Boolean(passcodeHash && passcodeSalt) && (await hash(passcode, passcodeSalt ?? "")) === passcodeHash;
}
