// Only a salted hash of the PIN is stored. It also depends on this installation's key. Otherwise, somebody who has the
// hash could quickly find the PIN by trying all combinations of six digits.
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
