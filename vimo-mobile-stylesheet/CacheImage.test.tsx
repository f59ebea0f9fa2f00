/*
 * Drives `CacheImage` through four addresses in one mounted component, with a simulated network
 * whose slow download ends only on demand.
 */
import { act, render } from "@testing-library/react";
import { simulate } from "@/platform/simulator";
import { CacheImage } from "./CacheImage";
import { getCacheImage } from "./inner/getCacheImage";

const slow = "https://example.com/slow.png";
const quick = "https://example.com/quick.png";
const missing = "https://example.com/missing.png";

test("keeps the old picture until the new one has loaded, ignores outdated downloads, and reports missing pictures", async () => {
  const end = jest.fn();
  // Replaced at once, since a promise runs its callback synchronously.
  let finish = () => {};
  const waiting = new Promise<void>((resolve) => {
    finish = resolve;
  });
  simulate({
    http: {
      fetch: async (url) => {
        if (url === slow) await waiting;
        return new Response("bytes", { status: url === missing ? 404 : 200 });
      },
    },
  });
  const { container, rerender } = render(<CacheImage source={{ uri: slow }} />);
  const shown = () => container.querySelector("img")?.getAttribute("src");
  // Waits for the same cached file as the component, so the result is on the page when this
  // returns.
  const show = async (uri: string) => {
    rerender(<CacheImage uri={uri} onLoadEnd={end} />);
    await act(async () => void (await getCacheImage(uri)));
  };

  await show(quick);
  const location = await getCacheImage(quick);
  expect(shown()).toBe(location);
  // The slow picture arrives after the quick one has replaced it, and must not take its place.
  await act(async () => {
    finish();
    await getCacheImage(slow);
  });
  expect(shown()).toBe(location);
  expect(end).not.toHaveBeenCalled();
  await show(missing);
  expect(end).toHaveBeenCalledTimes(1);
  expect(shown()).toBe(location);
  // Without an address no `img` is left, so `shown` gives undefined. An `img` without `src` would
  // give null.
  await show("");
  expect(shown()).toBeUndefined();
});
