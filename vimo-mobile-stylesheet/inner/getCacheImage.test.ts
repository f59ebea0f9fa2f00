/*
 * Checks the cached copies by what can be seen from outside: the requests sent, the paths returned
 * and the stored list. A simulator answers for the network, the storage and the device. Each test
 * has to start without copies, since an existing copy is returned without a request.
 */
import { simulate } from "@/platform/simulator";
import { exists } from "@/platform/storage/files";
import { get } from "@/platform/storage/plainStore";
import { clearCachedImages, getCacheImage } from "./getCacheImage";

/**
 * The query after ".png" shows that the extension is found in the middle of an address too.
 */
const picture = "https://example.com/harbour.png?width=390";
const animation = "https://example.com/walk.json";
const requests: string[] = [];

/**
 * Takes a function, because a response's body can be read only once and because an answer may also
 * throw.
 */
const serve = (answer: () => Response) =>
  simulate({
    http: {
      fetch: async (url) => {
        requests.push(String(url));
        return answer();
      },
    },
  });
const record = async () => JSON.parse((await get("cache-images")) ?? "[]");

beforeEach(() => {
  requests.length = 0;
  serve(() => new Response("bytes"));
});

// The two simultaneous calls share one download, and the later call finds the finished copy. So
// three calls for the picture make one request.
test("downloads each address once, even for simultaneous calls, and lists every copy", async () => {
  const [first, again, other] = await Promise.all([picture, picture, animation].map(getCacheImage));
  expect(first).toMatch(/^\/cache\/\w+\.png$/);
  expect(other).toMatch(/^\/cache\/\w+\.json$/);
  expect(await getCacheImage(picture)).toBe(first);
  expect(again).toBe(first);
  expect(requests).toEqual([picture, animation]);
  expect(await record()).toEqual([first, other]);
});

/**
 * Delivers three bytes and fails at the next read, so the error comes after the response has
 * already started.
 */
const cutTransfer = () =>
  new ReadableStream({
    start: (controller) => controller.enqueue(new Uint8Array([1, 2, 3])),
    pull: () => {
      throw new Error("connection lost");
    },
  });

test.each([
  ["an error page", () => new Response("<html>", { status: 404 })],
  ["the sign-in page of a hotel's network", () => new Response("<html>", { headers: { "content-type": "text/html" } })],
  ["an incomplete download", () => new Response(cutTransfer())],
  [
    "a missing network",
    () => {
      throw new Error("Network request failed");
    },
  ],
])("returns null for %s, and tries again at the next call", async (_name, answer) => {
  serve(answer);
  expect(await getCacheImage(picture)).toBeNull();
  expect(await record()).toEqual([]);

  // The same address now gets a good answer, which proves that the failure wasn't remembered.
  serve(() => new Response("bytes"));
  expect(await getCacheImage(picture)).not.toBeNull();
  expect(await record()).toHaveLength(1);
});

test("returns the copy even if the list can't be saved", async () => {
  simulate({ fail: { plainStore: "disk full" } });
  expect(await getCacheImage(picture)).not.toBeNull();
});

test("deletes all listed copies, and lists new ones afterwards", async () => {
  simulate({ device: { os: "android" } });
  const location = String(await getCacheImage(picture));
  expect(location).toMatch(/^file:\/\/\/cache\//);
  // The deletion joins the queue at once, but the animation only after its download. So the old
  // copy goes first, and the new one is listed afterwards.
  const [other] = await Promise.all([getCacheImage(animation), clearCachedImages()]);
  expect([await exists(location), await get("cache-images")]).toEqual([false, JSON.stringify([other])]);
  await clearCachedImages();
  // The entry itself is removed, so the result is null and not "[]".
  expect([await exists(String(other)), await get("cache-images")]).toEqual([false, null]);
});
