/*
 * Checks that a stored PIN record accepts its own PIN and no neighbouring one, and that it is tied
 * to both a random salt and the key of the installation.
 */
import { forgetKey } from "@/framework/store/encryption";
import { resetPhone } from "@/platform/simulator";
import { createPasscodeRecord, isPasscodeRight } from "./passcodeHash";

test("only the same PIN is right, and only in the installation where it was set", async () => {
  const record = await createPasscodeRecord("246813");
  expect([await isPasscodeRight("246813", record), await isPasscodeRight("246814", record)]).toEqual([true, false]);
  // The record stays as it was and just the key changes, so even the right PIN gives another hash.
  resetPhone();
  forgetKey();
  expect(await isPasscodeRight("246813", record)).toBe(false);
});

test("two customers with the same PIN have different records", async () => {
  const [one, other] = [await createPasscodeRecord("246813"), await createPasscodeRecord("246813")];
  // 16 random bytes make 32 hex digits.
  expect(one.passcodeSalt).toMatch(/^[0-9a-f]{32}$/);
  expect(one.passcodeSalt).not.toBe(other.passcodeSalt);
  expect(one.passcodeHash).not.toBe(other.passcodeHash);
});

test("no PIN is right if none is stored", async () => {
  expect(await isPasscodeRight("", { passcodeHash: "", passcodeSalt: "" })).toBe(false);
});
