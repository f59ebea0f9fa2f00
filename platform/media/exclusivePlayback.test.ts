import { renderHook } from "@testing-library/react";
import * as navigation from "../navigation/navigation";
import { startExclusivePlayback, useExclusivePlayback } from "./exclusivePlayback";

const front = () => navigation.currentTree().tabs[0]?.at(-1)?.id ?? "";

beforeEach(async () => {
  navigation.registerScreen("page", () => () => null);
  await navigation.setRoot({ stack: { children: [{ name: "page" }] } });
});

test.each<[what: string, meanwhile: () => unknown, isPaused: boolean]>([
  ["pauses when a sound begins", () => startExclusivePlayback(() => {}), true],
  ["pauses when another screen covers its own", () => navigation.push(front(), { name: "page" }), true],
  ["plays on under an overlay", () => navigation.showOverlay("sign", { name: "page" }), false],
])("a video %s", async (_what, meanwhile, isPaused) => {
  const pause = jest.fn();
  const { rerender } = renderHook((isPlaying) => useExclusivePlayback(isPlaying, pause), { initialProps: false });
  await meanwhile();
  expect(pause).not.toHaveBeenCalled();
  rerender(true);
  await meanwhile();
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(pause).toHaveBeenCalledTimes(isPaused ? 1 : 0);
});

test("a sound pauses when another one begins, unless it has ended", () => {
  const pause = jest.fn();
  const end = startExclusivePlayback(pause);
  startExclusivePlayback(() => {});
  end();
  startExclusivePlayback(() => {})();
  expect(pause).toHaveBeenCalledTimes(1);
});
