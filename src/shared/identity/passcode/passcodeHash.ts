// The digits of a passcode are never kept, only their salted hash. Six digits are few: whoever has a record without this
// installation's key can't try a single one.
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
