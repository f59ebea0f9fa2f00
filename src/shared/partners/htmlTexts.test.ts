import { deepLinkFormat } from "@/net/deepLinkFormat";
import { calls } from "@/platform/simulator";
import { followInPlace } from "@/src/components/ConfiguredHtml";
import { prepare } from "@/src/modules/main/testPhone";
import * as analytics from "@/src/shared/analytics/actions/analyticsEvents";
import { followOutside, followStepLink, followTextLink, htmlToText, resolveHtml } from "./htmlTexts";

const tracked = jest.spyOn(analytics, "trackClickCtaButton");
const own = deepLinkFormat({ host: "vimo-common", query: { id: "1", gaText: "More" } });

beforeEach(() => {
  prepare();
  jest.spyOn(window, "open").mockReturnValue({} as Window);
  tracked.mockReset();
});
afterAll(() => jest.restoreAllMocks());

test.each`
  rule              | url                                      | opened                           | text
  ${followStepLink} | ${"tel:852 2519 0000"}                   | ${"tel:+85225190000"}            | ${undefined}
  ${followStepLink} | ${"https://a.example/?gaText=b"}         | ${"https://a.example/?gaText=b"} | ${undefined}
  ${followStepLink} | ${"http://a.example/"}                   | ${undefined}                     | ${undefined}
  ${followTextLink} | ${"https://a.example/?gaText=Read+more"} | ${"https://a.example/"}          | ${"Read more"}
  ${followTextLink} | ${"mailto:a@b.example"}                  | ${"mailto:a@b.example"}          | ${undefined}
  ${followTextLink} | ${"http://a.example/?id=1"}              | ${undefined}                     | ${undefined}
  ${followTextLink} | ${own}                                   | ${own}                           | ${"More"}
  ${followInPlace}  | ${own}                                   | ${own}                           | ${undefined}
  ${followInPlace}  | ${"https://a.example/"}                  | ${undefined}                     | ${undefined}
  ${followOutside}  | ${"http://a.example/"}                   | ${"http://a.example/"}           | ${undefined}
`("$rule.name with $url opens $opened", ({ rule, url, opened, text }) => {
  expect(rule({ url, innerHtml: "" })).toBe(!opened);
  expect(calls("links").map(({ args }) => args[0])).toEqual(opened ? [opened] : []);
  expect(tracked.mock.calls).toEqual(text ? [[text]] : []);
});

test("the HTML of a language can contain the language's code as a placeholder", () => {
  expect(resolveHtml({ zh: '<img src="/${language}.png">' }, "zh")).toBe('<img src="/zh.png">');
});

test("screen readers get the text without markup", () => {
  const html = "<p><b>Save&nbsp;50%</b></p><p>Travel &amp; home</p>";
  expect(htmlToText(html)).toBe("Save 50% Travel & home");
});
