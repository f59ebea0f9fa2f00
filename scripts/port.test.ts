import { findPort } from "./port";

test.each(["abc", "4100,", "70000", "-1", "0"])("PORT=%s causes an error", async (port) => {
  process.env.PORT = port;
  await expect(findPort()).rejects.toThrow(`PORT is "${port}"`);
});
