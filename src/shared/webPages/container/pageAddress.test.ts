import { pageAddress } from "./pageAddress";

// An address that contains another one.
const PARTNER = "https://a.hk/login?next=https%3A%2F%2Fb.hk%2F%3Fc%3D1%26d%3D%252B";
const routes = { corpWebRouteWhiteListRegExp: ["(", "jov\\.hk"], corpWebRouteBlackListRegExp: ["/claims"] };

test.each([
  ["https://jov.hk/home", "https://jov.hk/home?platform=vimoapp&ga4ClientId=G1"],
  ["https://jov.hk/home?a=1", "https://jov.hk/home?a=1&platform=vimoapp&ga4ClientId=G1"],
  ["https://jov.hk/home?platform=web", "https://jov.hk/home?platform=web&ga4ClientId=G1"],
  ["https://jov.hk/claims", "https://jov.hk/claims?ga4ClientId=G1"],
  ["https://a.hk/?clientId=1&b=%20x&clientId=2", "https://a.hk/?b=+x&ga4ClientId=G1"],
  [PARTNER, `${PARTNER}&ga4ClientId=G1`],
  ["https%3A%2F%2Fa.hk%2F%3Fphone%3D%252B852", "https://a.hk/?phone=%2B852&ga4ClientId=G1"],
  ["https://a.hk/?sum=100%", "https://a.hk/?sum=100%25&ga4ClientId=G1"],
  ["", undefined],
  ["claims", undefined],
  ["data:text/html,<script>alert(1)</script>", undefined],
  ["javascript:alert(1)", undefined],
])("%s loads %s", (address, loaded) => {
  expect(pageAddress(address, routes, "G1")).toBe(loaded);
});
