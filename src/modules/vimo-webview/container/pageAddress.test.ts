import { pageAddress } from "./pageAddress";

const routes = { corpWebRouteWhiteListRegExp: ["(", "jov\\.hk"], corpWebRouteBlackListRegExp: ["/claims"] };

test.each([
  ["https://jov.hk/home", "https://jov.hk/home?platform=vimoapp&ga4ClientId=G1"],
  ["https://jov.hk/home?a=1", "https://jov.hk/home?a=1&platform=vimoapp&ga4ClientId=G1"],
  ["https://jov.hk/home?platform=web", "https://jov.hk/home?platform=web&ga4ClientId=G1"],
  ["https://jov.hk/claims", "https://jov.hk/claims?ga4ClientId=G1"],
  ["https://a.hk/?clientId=1&b=%2520x&clientId=2", "https://a.hk/?b=+x&ga4ClientId=G1"],
  ["", undefined],
  ["claims", undefined],
  ["https://a.hk/100%", undefined],
  ["data:text/html,<script>alert(1)</script>", undefined],
  ["javascript:alert(1)", undefined],
])("%s loads %s", (address, loaded) => {
  expect(pageAddress(address, routes, "G1")).toBe(loaded);
});
