import { act, fireEvent, render, screen } from "@testing-library/react";
import { WindowProvider } from "@/platform/device/os";
import { TapBlocker } from "@/platform/input/TapBlocker";
import { currentTree, pop, push, registerScreen, setRoot } from "@/platform/navigation/navigation";
import { calls, emit, simulate } from "@/platform/simulator";
import type { WebViewProps } from "@/platform/webView/WebView";
import { PageView } from "./PageView";

/** The mocked web view. `isForm`: its page came from a form. `isUnsent`: it still has a form that couldn't be sent. */
const mockView = { props: {} as WebViewProps, reload: jest.fn(), isForm: false, isUnsent: false };

jest.mock("@/platform/webView/WebView", () => ({
  WebView(props: WebViewProps) {
    mockView.props = props;
    const { reload } = mockView;
    const handle = { reload, isFromForm: () => mockView.isForm, hasUnsentForm: () => mockView.isUnsent };
    jest.requireActual("react").useImperativeHandle(props.ref, () => handle);
    return null;
  },
}));

const passed = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const page = { uri: "https://www.jov.example/", userAgent: "" };

/** Returns the id of the screen in view. */
const front = () => currentTree().tabs[0]?.at(-1)?.id ?? "";

/** Opens a page on the screen in view. */
async function open({ isLoading = false, renew }: { isLoading?: boolean; renew?(): boolean } = {}) {
  registerScreen("web", () => () => null);
  setRoot({ stack: { children: [{ name: "web" }] } });
  await passed(0);
  const componentId = front();
  const view = { componentId, userAgent: "", scrollEnabled: true, events: {}, topBar: undefined, renew };
  const draw = (loads: boolean) => (
    <>
      <PageView {...view} isLoading={loads} ref={() => {}} source={{ uri: page.uri }} />
      <TapBlocker />
    </>
  );
  const { rerender } = render(draw(isLoading), { wrapper: WindowProvider });
  return { componentId, load: (loads: boolean) => rerender(draw(loads)) };
}
const endProcess = () => act(() => mockView.props.onTerminated?.({ url: page.uri, canGoBack: false }));
const reloads = () => mockView.reload.mock.calls.length;
const button = () => screen.queryByRole("button", { name: "RELOAD" });

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  mockView.isForm = false;
  mockView.isUnsent = false;
});
afterEach(() => jest.useRealTimers());

test("a page whose process has ended loads again when it's in view, and not for ever", async () => {
  const { componentId } = await open();
  endProcess();
  expect(reloads()).toBe(1);
  endProcess();
  expect(reloads()).toBe(1);
  expect(button()).not.toBeNull();

  await passed(10_000);
  emit({ type: "appState", state: "background" });
  endProcess();
  expect(reloads()).toBe(1);
  act(() => emit({ type: "appState", state: "active" }));
  expect(reloads()).toBe(2);

  await passed(10_000);
  act(() => void push(componentId, { name: "web" }));
  await passed(0);
  endProcess();
  expect(reloads()).toBe(2);
  act(() => void pop(front()));
  await passed(0);
  expect(reloads()).toBe(3);
});

test.each([
  ["says no", 0, 0],
  ["says yes", 1, 1],
])("a page from a form waits for the customer, and loads again if he %s", async (_what, alert, times) => {
  mockView.isForm = true;
  simulate({ dialogs: { alert } });
  await open();
  endProcess();
  expect(reloads()).toBe(0);
  fireEvent.click(button() as HTMLElement);
  await passed(0);
  expect([calls("dialogs").length, reloads()]).toEqual([1, times]);
});

test("a tap that comes with a page presses nothing in it, and one on another screen counts", async () => {
  const isCovered = () => screen.queryByTestId("tapBlocker") !== null;
  const { componentId, load } = await open({ isLoading: true });
  expect(isCovered()).toBe(false);
  load(false);
  expect(isCovered()).toBe(true);
  await passed(500);
  expect(isCovered()).toBe(false);

  load(true);
  act(() => void push(componentId, { name: "web" }));
  await passed(1000);
  load(false);
  expect(isCovered()).toBe(false);
});

test("a form that couldn't be sent comes back without a question, and not as a new page", async () => {
  const renew = jest.fn(() => true);
  await open({ renew });
  mockView.isForm = true;
  mockView.isUnsent = true;
  render(mockView.props.renderError?.() ?? null, { wrapper: WindowProvider });
  fireEvent.click(button() as HTMLElement);
  await passed(0);
  expect([calls("dialogs").length, renew.mock.calls.length, reloads()]).toEqual([0, 0, 1]);
});
