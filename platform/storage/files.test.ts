/*
 * Tests the file functions against simulated servers. `reply` sets what the next requests receive,
 * the test calls `download` or another file function, and then asks for the file's existence, size
 * or content. Streams that a test holds open or breaks off put a deletion, a silence or an error
 * in the middle of a transfer.
 */
import { simulate } from "../simulator";
import {
  clearCache,
  download,
  exists,
  fileSize,
  folders,
  move,
  readBase64,
  remove,
  safeName,
  writeBase64,
  writeText,
} from "./files";

const picture = `${folders().cache}/picture.png`;
/**
 * The response is made inside `fetch`, because the body of a `Response` can be read only once. A
 * stream given as `body` still serves a single request.
 */
const reply = (body: BodyInit, init?: ResponseInit) =>
  simulate({ http: { fetch: async () => new Response(body, init) } });

/**
 * The first read gets three bytes. That makes room in the queue, so `pull` runs, throws, and the
 * next read rejects.
 */
const cutTransfer = () =>
  new ReadableStream({
    start: (controller) => controller.enqueue(new Uint8Array([1, 2, 3])),
    pull: () => {
      throw new Error("connection lost");
    },
  });

test("a download is stored at the given path, or in a new file of its type", async () => {
  reply("bytes", { headers: { "Content-Type": "application/pdf; charset=utf-8", FileName: "claim.pdf" } });
  expect(await download("https://example.com/a", { to: `file://${picture}` })).toMatchObject({
    status: 200,
    headers: { filename: "claim.pdf" },
    path: `file://${picture}`,
  });
  expect([await exists(picture), await fileSize(`file://${picture}`)]).toEqual([true, 5]);

  reply("bytes", { headers: { "Content-Type": "application/pdf" } });
  const { path } = await download("https://example.com/a");
  expect(path).toMatch(/^\/cache\/temporary\/[-0-9a-f]+\.pdf$/);
});

test("an error page and a broken download leave no file, and don't damage an older one", async () => {
  reply("<html>", { status: 404 });
  const answer = await download("https://example.com/a", { to: picture });
  expect([answer.status, answer.path, await exists(picture)]).toEqual([404, undefined, false]);

  await writeText(picture, "old");
  reply(cutTransfer());
  await expect(download("https://example.com/a", { to: picture })).rejects.toThrow();
  expect(await fileSize(picture)).toBe(3);
});

test("a download isn't stored if the customer's files were deleted meanwhile", async () => {
  // The response stays open until the writer closes it, so `clearCache` surely runs between the
  // start and the end of the download.
  const { readable, writable } = new TransformStream();
  reply(readable);
  const arrival = download("https://example.com/a", { to: picture });
  await clearCache();
  await writable.getWriter().close();
  expect([await arrival, await exists(picture)]).toEqual([{ status: 200, headers: {} }, false]);
});

test("a download may take long while data arrives, and fails after 15 s without any", async () => {
  jest.useFakeTimers();
  const { readable, writable } = new TransformStream();
  const server = writable.getWriter();
  reply(readable);
  const outcome = download("https://example.com/a").catch((error: Error) => error.message);
  const later = jest.fn();
  outcome.then(later);
  // The pieces are sent at 0, 14 and 28 s. At 42 s the download has lasted far longer than 15 s,
  // but no gap was that long. Two seconds later, the last piece is 16 s old.
  for (let pieces = 0; pieces < 3; pieces += 1) {
    server.write(new Uint8Array([1]));
    await jest.advanceTimersByTimeAsync(14_000);
  }
  expect(later).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(2000);
  expect(later).toHaveBeenCalledWith("The server sends nothing");
  jest.useRealTimers();
});

test('files can be replaced, moved and removed with and without "file://"', async () => {
  const [a, b] = ["/documents/保單 1.pdf", "/documents/b.pdf"];
  await writeBase64(a, btoa("first"));
  await writeText(b, "second");
  // The encoded address must lead to the file that was written under the plain path with its space
  // and Chinese characters.
  await move(`file://${encodeURI(a)}`, b);
  expect([await exists(a), atob(await readBase64(b))]).toEqual([false, "first"]);
  await remove(`file://${b}`);
  await remove(b);
  await expect(fileSize(b)).rejects.toThrow(b);
  // The text is decoded before anything is written, so the failure creates no file.
  await expect(writeBase64(a, "no Base64!")).rejects.toThrow();
  expect(await exists(a)).toBe(false);
});

// The part after the last slash or backslash counts, so "a/" leaves an empty name. "%" is
// replaced, so an encoded "../" can't be decoded later. Of the 304 characters in the last row, the
// final 60 stay: 56 and ".pdf".
test.each([
  ["claim.pdf", "claim.pdf"],
  ["../../auth", "auth"],
  ["..\\..\\auth", "auth"],
  ["a/", "fallback"],
  ["", "fallback"],
  [".", "fallback"],
  [" .. ", "fallback"],
  ["%2e%2e%2fauth", "_2e_2e_2fauth"],
  ["保單 #1?.pdf", "保單 _1_.pdf"],
  ["Chan's copy!.pdf", "Chan_s copy_.pdf"],
  [`${"x".repeat(300)}.pdf`, `${"x".repeat(56)}.pdf`],
])("the name %j becomes %j", (name, safe) => {
  expect(safeName(name, "fallback")).toBe(safe);
});
