import { simulate } from "@/platform/simulator";
import { fillAddress } from "./fillAddress";

const values = { env: "app", jovId: "a&b $& c", token: "s3cret", absent: undefined };

beforeEach(() => {
  jest.spyOn(console, "warn").mockImplementation();
  simulate({ buildSettings: { TRUSTED_HOSTS: "jov.hk" } });
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ["https://jov.hk/?id=${jovId}&t=${token}", "https://jov.hk/?id=a%26b%20%24%26%20c&t=s3cret"],
  ["https://partner.hk/?id=${jovId}&t=${token}", "https://partner.hk/?id=a%26b%20%24%26%20c&t="],
  ["https://jov.hk/${env}/${env}/${absent}/${other}/${constructor}", "https://jov.hk/app/app//${other}/${constructor}"],
  // The token itself must not become part of the host.
  ["https://jov.hk${token}", "https://jov.hk"],
  ["https://${token}.evil.hk", "https://.evil.hk"],
])("placeholders in %s", (template, address) => {
  expect(fillAddress(template, values)).toBe(address);
});

test("a value can't insert the placeholder of a token", () => {
  expect(fillAddress("https://jov.hk/?q=${q}", { q: "${token}", token: "s3cret" })).toBe(
    "https://jov.hk/?q=%24%7Btoken%7D",
  );
});

test("developers see a warning if a host gets no token because it isn't trusted", () => {
  fillAddress("https://new.hk/?id=${jovId}", values);
  fillAddress("https://named.jov.hk/?t=${token}", values);
  expect(console.warn).not.toHaveBeenCalled();
  fillAddress("https://new.hk/?t=${token}", values);
  expect(jest.mocked(console.warn).mock.calls).toEqual([[expect.stringContaining("https://new.hk/")]]);
});
