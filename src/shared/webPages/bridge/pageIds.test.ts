import { simulate } from "@/platform/simulator";
import { checkIfGoingToDiffUrl, getPageId } from "./pageIds";

test.each([
  ["", ""],
  ["https://a.example", "/"],
  ["https://a.example?x=1", "/"],
  ["https://a.example/en/Claims/New?x=/y#z", "/claims/new"],
  ["https://a.example:8443/ZH/claims", "/claims"],
  ["https://a.example/en/zh/claims", "/zh/claims"],
  ["https://a.example/entry", "/entry"],
  ["/vimo-home/home", "/vimo-home/home"],
  ["vivuzizer://vimo-eb", ""],
  ["https://vimo-chatbot.example/a", ""],
  ["https://www.jov.example:8443/a", ""],
  ["https://uat-WWW.jov.example/a", ""],
  ["https://jov.example/a", "/a"],
])("the page %j is known as %j", (url, id) => {
  simulate({ buildSettings: { CORPORATE_WEB_DOMAIN: "www.jov.example" } });
  expect(getPageId(url)).toBe(id);
});

test.each([
  ["https://a.example/b#1", "https://a.example/b#2", false],
  ["https://a.example/b", "https://a.example/c", true],
  ["https://a.example/b", "", true],
  ["", undefined, false],
])("from %j to %j is another page: %s", (next, current, isOther) => {
  expect(checkIfGoingToDiffUrl(next, current)).toBe(isOther);
});
