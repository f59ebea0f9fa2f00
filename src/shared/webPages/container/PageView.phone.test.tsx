import { act, render, screen, waitFor } from "@testing-library/react-native";
import { I18n } from "@/framework/texts";
import { WindowProvider } from "@/platform/device/os";
import { currentTree, registerScreen, setRoot } from "@/platform/navigation/navigation";
import { announced } from "@/scripts/phone/announced";
import { calls } from "@/scripts/phone/native";
import { connect } from "@/scripts/phone/requests";
import { PageView } from "./PageView";

// The simulated phone needs the real `AccessibilityInfo`.
jest.unmock("react-native/Libraries/Components/AccessibilityInfo/AccessibilityInfo");

const isIos = process.env.EXPO_OS === "ios";
const STATEMENT = "https://portal.example/statement?month=3";

const passed = (ms = 50) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));

/** Opens a page on the screen in view, and resolves with the props of the native web view. */
async function open() {
  registerScreen("web", () => () => null);
  setRoot({ stack: { children: [{ name: "web" }] } });
  await passed();
  const componentId = currentTree().tabs[0]?.at(-1)?.id ?? "";
  const page = { componentId, isLoading: false, scrollEnabled: true, events: {}, topBar: undefined };
  render(<PageView {...page} userAgent="Vimo" ref={() => {}} source={{ uri: "https://portal.example/" }} />, {
    wrapper: WindowProvider,
  });
  return screen.UNSAFE_getByType("RNCWebView" as never).props;
}

test.each([
  ["a PDF shows in the phone's viewer", new Response("%PDF"), "FileViewerTurbo.open"],
  ["the browser takes a page in its place", new Response("<h1>Sign in</h1>"), "LinkingManager.openURL"],
  ["the browser takes what can't be had", new Response("", { status: 403 }), "LinkingManager.openURL"],
])("of a link to a file: %s", async (_what, reply, opened) => {
  // Android's web view saves files itself.
  if (!isIos) return;
  const server = jest.fn(() => reply);
  connect(server);
  const { onFileDownload } = await open();
  onFileDownload({ nativeEvent: { downloadUrl: STATEMENT } });
  await passed();
  // The page's own user agent: with another one its cookies may not be accepted.
  expect(server.mock.calls).toEqual([[STATEMENT, { headers: { "user-agent": "Vimo" } }]]);
  expect(calls().flatMap(([name]) => (/\.open/.test(name) ? name : []))).toEqual([opened]);
});

test.each([
  ["a ticket as a picture", "data:image/png;base64,UE5H", ["FileViewerTurbo.open", expect.stringMatching(/\.png$/)]],
  ["what nobody can read", "", [expect.stringMatching(/alert/i), expect.anything()]],
])("of files that a page has made itself: %s", async (_what, content, answer) => {
  const { onMessage } = await open();
  onMessage({ nativeEvent: { data: `vimo-page-report:file ${content}` } });
  await passed();
  expect(calls().map(([name, subject]) => [name, subject])).toContainEqual(answer);
});

test("Android saves files without a word of English in a Chinese app", async () => {
  if (isIos) return;
  I18n.locale = "zh";
  const { downloadingMessage, lackPermissionToDownloadMessage } = await open();
  I18n.locale = "en";
  for (const text of [downloadingMessage, lackPermissionToDownloadMessage]) expect(text).toMatch(/^[^a-z]+$/i);
});

test("of a page without a title in the bar, Android's readers hear its own, but no address", async () => {
  const { onLoadingStart, onLoadingFinish } = await open();
  const load = (url: string, title: string) =>
    act(async () => {
      const nativeEvent = { url, title, loading: false, canGoBack: false };
      onLoadingStart({ nativeEvent: { ...nativeEvent, loading: true } });
      onLoadingFinish({ nativeEvent });
    });
  await load(STATEMENT, STATEMENT);
  // Waits longer than Android's delay before an announcement. Otherwise the address wouldn't be announced in any case.
  await passed(400);
  await load("https://portal.example/", "Harbour Run");
  await waitFor(() => expect(announced()).toEqual(isIos ? [] : ["Harbour Run"]));
});
