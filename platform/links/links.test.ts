import { onAppState } from "../device/appState";
import { calls, emit, simulate } from "../simulator";
import { initialDynamicLink, onDynamicLink } from "./dynamicLinks";
import { canOpenUrl, type Link, onLink, openUrl } from "./links";

const OWN = "vivuzizersit://vimo-webview?url=x";
const DYNAMIC = "https://go.example/abc";

beforeEach(() => {
  jest.useFakeTimers();
  window.open = jest.fn();
});
afterEach(() => {
  jest.useRealTimers();
  window.history.replaceState(null, "", "/");
});

function listen(): Link[] {
  const links: Link[] = [];
  onLink((link) => links.push(link));
  return links;
}

test("the app's own links are delivered in a later turn with their origin, and never leave the app", async () => {
  const links = listen();
  await openUrl(OWN);
  await openUrl(OWN.toUpperCase(), "outside");
  expect(links).toEqual([]);
  jest.runAllTimers();
  expect(links).toEqual([
    { url: OWN, origin: "app" },
    { url: OWN.toUpperCase(), origin: "outside" },
  ]);
  expect(window.open).not.toHaveBeenCalled();
});

test("the link that launched the app waits for the first listener, and other links don't", () => {
  window.history.replaceState(null, "", `/app?link=${encodeURIComponent(OWN)}`);
  emit({ type: "link", url: "vivuzizersit://dropped" });
  jest.runAllTimers();
  const first = listen();
  const second = listen();
  jest.runAllTimers();
  const third = listen();
  jest.runAllTimers();
  expect([first, second, third]).toEqual([[{ url: OWN, origin: "outside" }], [{ url: OWN, origin: "outside" }], []]);
});

test.each([
  ["", false],
  ["javascript:alert(1)", false],
  ["JavaScript:alert(1)", false],
  [" javascript:alert(1)", false],
  ["java\nscript:alert(1)", false],
  ["data:text/html,x", false],
  ["file:///etc/passwd", false],
  ["//example.com", false],
  ["https://example.com", true],
  ["tel:+85225190000", true],
  [OWN, true],
  ["vava://open", false],
])("%j may be opened: %s", async (url, allowed) => {
  simulate({ links: { missingApps: ["vava"] } });
  expect(await canOpenUrl(url)).toBe(allowed);
  const opened = openUrl(url).then(
    () => true,
    (error: unknown) => !(error instanceof Error),
  );
  expect(await opened).toBe(allowed);
  expect(window.open).toHaveBeenCalledTimes(url.startsWith("https") ? 1 : 0);
  expect(calls("links")).toHaveLength(1);
});

test("a link that brings the app to the front is delivered once it's there", () => {
  simulate({ buildSettings: { DYNAMIC_LINK_DOMAIN: "go.example" } });
  const events: string[] = [];
  const receive = ({ url }: { url: string }) => events.push(url);
  onLink(receive);
  onDynamicLink(receive);
  onAppState((state) => events.push(state));
  emit({ type: "appState", state: "background" });
  for (const url of [OWN, DYNAMIC]) emit({ type: "link", url });
  jest.runAllTimers();
  expect(events).toEqual(["background", "active", DYNAMIC, OWN]);
});

test("dynamic links are only delivered to onDynamicLink", async () => {
  simulate({ buildSettings: { DYNAMIC_LINK_DOMAIN: "go.example" } });
  window.history.replaceState(null, "", `/app?dynamicLink=${DYNAMIC}`);
  const links = listen();
  const dynamic = jest.fn();
  onDynamicLink(dynamic);
  emit({ type: "link", url: DYNAMIC });
  emit({ type: "dynamicLink", url: DYNAMIC });
  jest.runAllTimers();
  expect(links).toEqual([]);
  expect(dynamic.mock.calls).toEqual([[{ url: DYNAMIC }], [{ url: DYNAMIC }]]);
  expect([await initialDynamicLink(), await initialDynamicLink()]).toEqual([{ url: DYNAMIC }, { url: DYNAMIC }]);
});
