import type { Origin } from "@/platform/links/links";
import { simulate } from "@/platform/simulator";
import { configuredOrigin, isUntrusted } from "./linkOrigins";

beforeEach(() => simulate({ buildSettings: { TRUSTED_HOSTS: "jov.hk" } }));

test.each<[Origin | undefined, boolean]>([
  ["app", false],
  ["page", false],
  ["foreign", true],
  ["push", true],
  ["outside", true],
  [undefined, true],
])("a link with the origin %s is untrusted: %s", (origin, expected) => {
  expect(isUntrusted(origin)).toBe(expected);
});

const enc = encodeURIComponent;
const web = (address: string) => `vivuzizersit://alias?url=${enc(address)}&label=A`;

test.each([
  ["no address", "vivuzizersit://alias?id=42&text=Open%3F%2010:30%20%26%20later&sum=50%"],
  ["a trusted page", web("https://jov.hk/a?b=1")],
  ["a trusted page with a query", `alias?target=${enc("https://www.jov.hk/?a=b%26c")}`],
])("a template turns an untrusted link with %s into a trusted page's link", (_what, link) => {
  expect(configuredOrigin(link, "outside")).toBe("page");
  expect(configuredOrigin(link, "foreign")).toBe("page");
  expect(configuredOrigin(link, "app")).toBe("app");
});

test.each([
  ["a value", web("https://evil.hk/pin")],
  ["a bare value", "alias?url=https://evil.hk"],
  ["a link in a link", `alias?target=${enc(web("https://evil.hk"))}`],
  ["a value encoded twice", web(enc("https://evil.hk"))],
  ["a trusted page's query", web(`https://jov.hk/?next=${enc("https://evil.hk")}`)],
  ["a longer host", web("https://jov.hk&evil.hk/")],
  ["a user name", web("https://jov.hk&a@evil.hk/")],
  ["unusual characters", web(" ht\ntps:\\evil.hk")],
  ["many layers", `a?${"b=".repeat(12)}https://evil.hk`],
  ["the whole link", "https://evil.hk"],
])("a link stays untrusted if it has an untrusted page in %s", (_where, link) => {
  expect(configuredOrigin(link, "outside")).toBe("outside");
  expect(configuredOrigin(link, "foreign")).toBe("foreign");
  expect(configuredOrigin(link, "app")).toBe("app");
});

test("a link stays untrusted if it has an app link in a value", () => {
  const link = `alias?landingUrl=${enc("vivuzizersit://vimo-modal/showModal?titleBoldText=Blocked")}`;
  expect(configuredOrigin(link, "outside")).toBe("outside");
});
