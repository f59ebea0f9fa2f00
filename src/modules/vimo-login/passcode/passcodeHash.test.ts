import { pbkdf2Sync } from "node:crypto";
import { createPasscodeRecord, isPasscodeRight } from "./passcodeHash";

test("a passcode that an earlier version of the app stored still opens it", async () => {
  const passcodeSalt = "000102030405060708090a0b0c0d0e0f";
  const passcodeHash = pbkdf2Sync("246813", Buffer.from(passcodeSalt, "hex"), 5000, 32, "sha256").toString("hex");
  expect(await isPasscodeRight("246813", { passcodeHash, passcodeSalt })).toBe(true);
  expect(await isPasscodeRight("246814", { passcodeHash, passcodeSalt })).toBe(false);
});

test("two customers with one passcode have different records", async () => {
  const [one, other] = [await createPasscodeRecord("246813"), await createPasscodeRecord("246813")];
  expect(one.passcodeSalt).toMatch(/^[0-9a-f]{32}$/);
  expect(one.passcodeSalt).not.toBe(other.passcodeSalt);
  expect(one.passcodeHash).not.toBe(other.passcodeHash);
});

test("without a stored passcode none is right", async () => {
  expect(await isPasscodeRight("", { passcodeHash: "", passcodeSalt: "" })).toBe(false);
});
