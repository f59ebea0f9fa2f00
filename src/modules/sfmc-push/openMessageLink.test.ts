import { reducerRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { calls, simulate } from "@/platform/simulator";
import { appendServerConfig, init } from "./index";
import { openMessageLink } from "./openMessageLink";

beforeEach(() => {
  resetForTests();
  simulate({ buildSettings: { TRUSTED_HOSTS: "jov.hk" } });
  init();
  reducerRegistry.replaceReducers();
});

async function opened(link: string): Promise<unknown> {
  openMessageLink(link);
  await new Promise((resolve) => setTimeout(resolve));
  return calls("links").map(({ args }) => args);
}

const inApp = (page: string) => `vivuzizersit://vimo-webview?url=${encodeURIComponent(page)}&label=News`;
const script = "vivuzizersit://vimo-webview?url=https%3A%2F%2Fjov.hk&injectJs=steal()";

// Links with the origin "push" lose their scripts before they are handled, and pages on other hosts open outside the
// app.
test.each([
  ["the insurer's page", "https://jov.hk/a?b=1&injectJs=steal()", (link: string) => [[inApp(link), "page"]]],
  ["anybody's page", "https://evil.hk/pin", (link: string) => [[inApp(link), "push"]]],
  ["a page that leads to another", "https://jov.hk/?next=https://evil.hk", (link: string) => [[inApp(link), "push"]]],
  ["an own link with a script", script, (link: string) => [[link, "push"]]],
  ["a script", "javascript:steal()", () => []],
])("a message opens %s as its own, unless it's the insurer's page", async (_what, link, expected) => {
  store.dispatch(
    appendServerConfig({ webviewDeepLink: { host: "vimo-webview", query: { url: "${url}", label: "News" } } }),
  );
  expect(await opened(link)).toEqual(expected(link));
});

test("without a link for web pages, none opens", async () => {
  expect(await opened("https://jov.hk/a")).toEqual([]);
});
