import { checkSysInt } from "./checkSysInt";

test("only the first run on a phone is a first run", async () => {
  expect(await checkSysInt()).toBe(false);
  expect(await checkSysInt()).toBe(true);
});
