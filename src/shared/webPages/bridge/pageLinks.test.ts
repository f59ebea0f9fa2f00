import { currentTree, push, registerScreen, setRoot } from "@/platform/navigation/navigation";
import { calls } from "@/platform/simulator";
import { createFakePage, FOREIGN, later, TRUSTED } from "./createFakePage";

const APP = "vivuzizersit";
const goTo = (url: string) => ({ action: "@VIMO_JS/GO_TO", payload: { url } });
const script = "vimo-webview?label=A&injectJs=steal()";
const passcode = `${APP}://system/deeplink?mode=passcode&queue=campaign&target=`;

let page: ReturnType<typeof createFakePage>;
beforeEach(() => {
  window.open = jest.fn();
  page = createFakePage();
});

async function opened(): Promise<unknown[]> {
  await later();
  return calls("links").map(({ args }) => args);
}

test.each<[what: string, message: object, fromTrusted: string | null, fromForeign: string | null]>([
  ["a bare app link", goTo(script), `${APP}://${script}`, `${APP}://vimo-webview?label=A`],
  ["a web address", goTo("https://a.example/b"), "https://a.example/b", "https://a.example/b"],
  ["a phone number", goTo("tel:+8521"), "tel:+8521", "tel:+8521"],
  ["a link to a phone number", goTo("vimo-webview?url=tel:%2B8521"), "tel:+8521", "tel:+8521"],
  ["no link", goTo(""), null, null],
  [
    "a link behind the passcode",
    { action: "@VIMO_JS/LOGIN_AND_GOTO", payload: { deeplink: `${APP}://${script}` } },
    passcode + encodeURIComponent(`${APP}://${script}`),
    passcode + encodeURIComponent(`${APP}://vimo-webview?label=A`),
  ],
  ["nothing behind the passcode", { action: "@VIMO_JS/LOGIN_AND_GOTO", payload: {} }, null, null],
  [
    "a link record",
    {
      action: "@CUST/DEEPLINK",
      deeplink: { host: "vimo-eb", query: { label: { en: "A", zh: "B" }, "data:json": { a: 1 }, injectJs: "x" } },
    },
    `${APP}://vimo-eb?label=B&data=%7B%22a%22%3A1%7D&injectJs=x`,
    `${APP}://vimo-eb?label=B`,
  ],
  ["no link record", { action: "@CUST/DEEPLINK" }, null, null],
  [
    "an app link for the browser",
    { action: "@VIMO_JS/OPEN_EXTERNAL_BROWSER", payload: { url: `${APP}://${script}` } },
    `${APP}://${script}`,
    `${APP}://vimo-webview?label=A`,
  ],
])("%s opens, cleaned when a foreign page asks", async (_what, message, fromTrusted, fromForeign) => {
  expect(page.post(message, TRUSTED)).toBe(true);
  const first = fromTrusted ? [[fromTrusted, "page"]] : [];
  expect(await opened()).toEqual(first);
  expect(page.post(message, FOREIGN)).toBe(true);
  expect(await opened()).toEqual(fromForeign ? [...first, [fromForeign, "foreign"]] : first);
});

test("a sensitive link stays inside the app, where nobody else cleans it", async () => {
  const link = `${script}&isSensitive=true`;
  page.post(goTo(link), TRUSTED);
  page.post(goTo(link), FOREIGN);
  expect(page.actions.map(({ payload }) => payload)).toEqual([
    { componentId: "Component7", url: `${APP}://${link}`, origin: "page" },
    { componentId: "Component7", url: `${APP}://vimo-webview?label=A&isSensitive=true`, origin: "foreign" },
  ]);
  expect(await opened()).toEqual([]);
});

test("unless told who asks, the bridge goes by the address that the web view reports", async () => {
  page.bridge.currentUrl = TRUSTED;
  page.bridge.reportedUrl = FOREIGN;
  page.bridge.handleOpenDeepLink(script);
  page.bridge.handleOpenDeepLink(script, TRUSTED);
  expect(await opened()).toEqual([
    [`${APP}://vimo-webview?label=A`, "foreign"],
    [`${APP}://${script}`, "page"],
  ]);
});

test("whoever made it, only a page in view changes tab bar or clipboard, or asks for anything", async () => {
  registerScreen("page", () => () => null);
  await setRoot({ stack: { children: [{ name: "page" }] } });
  page.props.componentId = currentTree().tabs[0]?.[0]?.id ?? "";
  const requests = ["HIDE_BOTTOM_TABS", "SET_CLIPBOARD", "SELECT_FILE", "SHOW_SYSTEM_MESSAGE_OVERLAY"];
  /** Sends all requests. Resolves with what they have caused, and which of them the bridge has handled. */
  const ask = async () => {
    const isTaken = requests.map((name) => page.post({ action: `@VIMO_JS/${name}`, payload: { text: "A" } }, TRUSTED));
    page.post({ action: "@VIMO_JS/GET_GEOLOCATION" }, TRUSTED);
    const [position] = await page.replies();
    return [
      page.actions.splice(0).length,
      calls("clipboard").length,
      calls("position").length,
      position?.body,
      isTaken,
    ];
  };
  const known = { lat: expect.any(Number), lng: expect.any(Number) };
  expect(await ask()).toEqual([1, 1, 1, known, [true, true, false, false]]);
  await push(page.props.componentId, { name: "page" });
  // Without any reply, a page that waits for the position would hang.
  const unknown = { error: expect.any(String), lat: null, lng: null };
  expect(await ask()).toEqual([0, 1, 1, unknown, requests.map(() => true)]);
});

test("a foreign page under another screen leads nobody on, but for the rest of what it has begun", async () => {
  const clock = jest.spyOn(performance, "now").mockReturnValue(10_000);
  registerScreen("page", () => () => null);
  await setRoot({ stack: { children: [{ name: "page" }] } });
  page.props.componentId = currentTree().tabs[0]?.[0]?.id ?? "";
  page.post(goTo("vimo-home"), FOREIGN);
  await push(page.props.componentId, { name: "page" });
  page.post(goTo("vimo-chat"), FOREIGN);

  clock.mockReturnValue(12_000);
  for (const request of [goTo("vimo-late"), { action: "@VIMO_JS/RESET_NAV" }, { action: "@VIMO_JS/POLICY_FOUND" }]) {
    expect(page.post(request, FOREIGN)).toBe(true);
  }
  page.bridge.handleOpenDeepLink("vimo-late", FOREIGN);
  page.post(goTo("vimo-insurance"), TRUSTED);
  expect(await opened()).toEqual([
    [`${APP}://vimo-home`, "foreign"],
    [`${APP}://vimo-chat`, "foreign"],
    [`${APP}://vimo-insurance`, "page"],
  ]);
  expect(page.actions).toEqual([]);
  clock.mockRestore();
});
