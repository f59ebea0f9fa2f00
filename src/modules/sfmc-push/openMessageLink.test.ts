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
  [
    "the insurer's page opens like a link on that page",
    "https://jov.hk/a?b=1&injectJs=steal()",
    (link: string) => [[inApp(link), "page"]],
  ],
  [
    "a page on another host opens as an untrusted link",
    "https://evil.hk/pin",
    (link: string) => [[inApp(link), "push"]],
  ],
  [
    "the insurer's page opens as an untrusted link if it names another address",
    "https://jov.hk/?next=https://evil.hk",
    (link: string) => [[inApp(link), "push"]],
  ],
  ["an app link opens as an untrusted link", script, (link: string) => [[link, "push"]]],
  ["a script doesn't open", "javascript:steal()", () => []],
])("in a message, %s", async (_what, link, expected) => {
  store.dispatch(
    appendServerConfig({ webviewDeepLink: { host: "vimo-webview", query: { url: "${url}", label: "News" } } }),
  );
  expect(await opened(link)).toEqual(expected(link));
});

test("web pages don't open without a configured link for them", async () => {
  expect(await opened("https://jov.hk/a")).toEqual([]);
});
