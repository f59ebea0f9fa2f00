import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Provider } from "react-redux";
import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { store } from "@/framework/store/storeIndex";
import { idleTime, recordActivity } from "@/framework/system/idleTime";
import { updateSystemConnectionType } from "@/framework/system/systemActions";
import { calls, simulate } from "@/platform/simulator";
import { prepare, send, sent } from "@/src/modules/main/testPhone";
import { YoutubePlayerComponent } from "./YoutubePlayerComponent";

afterEach(() => jest.restoreAllMocks());

const reports = () =>
  sent.flatMap(({ type, payload }) =>
    type === GOOGLE_ANALYTICS_EVENTS ? [(payload as { eventAction: string }).eventAction] : [],
  );
const hasReported = (count: number) => waitFor(() => expect(reports()).toHaveLength(count));
const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));

async function open(os: "ios" | "android", connection: string, screenReader = false) {
  prepare();
  simulate({ device: { os }, youTube: { title: "First visit" }, readingAids: { screenReader } });
  await send(updateSystemConnectionType(connection));
  sent.length = 0;
  const onStart = jest.fn();
  render(
    <Provider store={store}>
      <YoutubePlayerComponent videoId={{ en: "abc", zh: "def" }} onStart={onStart} />
    </Provider>,
  );
  screen.getByTestId("abc");
  return onStart;
}

test.each([
  ["ios", "wifi", "auto play"],
  ["ios", "cellular", "manual play"],
  ["android", "wifi", "manual play"],
] as const)("a video on %s over %s starts with %s", async (os, connection, method) => {
  const onStart = await open(os, connection);
  expect(onStart).toHaveBeenCalledTimes(method === "auto play" ? 1 : 0);
  if (method === "manual play") press("Play");
  await hasReported(2);
  press("Pause");
  await hasReported(3);
  press("Play");
  await hasReported(5);
  const [first, shown, paused, again] = reports();
  expect([first, again]).toEqual([`${method} - First visit`, "manual play - First visit"]);
  expect(shown).toMatch(/^Play - First visit - 0\.\d+$/);
  expect(paused).toMatch(/^Pause - First visit - 0\.\d+$/);
  expect(onStart).toHaveBeenCalledTimes(1);
});

test("a video doesn't start by itself while a screen reader runs", async () => {
  const onStart = await open("ios", "wifi", true);
  expect(onStart).not.toHaveBeenCalled();
  press("Play");
  expect(onStart).toHaveBeenCalled();
});

test("several changes at once are reported as one, and only once the title is known", async () => {
  await open("android", "wifi");
  simulate({ fail: { youTube: "There is no network" } });
  press("Play");
  await waitFor(() => expect(calls("youTube")).toHaveLength(1));
  press("Pause");
  press("Play");
  press("Pause");
  await hasReported(1);
  expect(reports()[0]).toMatch(/^Pause - First visit/);
});

test("the app doesn't lock itself while a video plays", async () => {
  await open("android", "wifi");
  simulate({ youTube: { title: "First visit", seconds: 600 } });
  jest.useFakeTimers();
  recordActivity();
  const minutesAlone = async () => {
    await act(() => jest.advanceTimersByTimeAsync(4 * 60_000));
    return Math.round(idleTime() / 60_000);
  };
  press("Play");
  expect(await minutesAlone()).toBe(0);
  press("Pause");
  expect(await minutesAlone()).toBe(4);
  jest.useRealTimers();
});
