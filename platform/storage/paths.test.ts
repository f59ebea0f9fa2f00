/*
 * Checks the path rules with plain strings, without a disk: moving stored iOS paths to the present
 * home, encoding addresses and decoding them again, and finding a download's extension.
 */
import { extensionFor, fileAddress, plainPath, toCurrentHome } from "./paths";

const home = (id: string) => `/var/mobile/Containers/Data/Application/${id}`;
const old = "11111111-2222-3333-4444-555555555555";
const today = "AAAAAAAA-BBBB-CCCC-DDDD-EEEEEEEEEEEE";

test("iOS: a path from before an update leads to the same file in today's folder", () => {
  const documents = `${home(today)}/Documents`;
  expect(toCurrentHome(`${home(old)}/Library/Caches/a.png`, documents)).toBe(`${home(today)}/Library/Caches/a.png`);
  // The pattern matches from the start of the path, so "/private" is replaced together with the
  // old home.
  expect(toCurrentHome(`/private${home(old)}/tmp/a.png`, documents)).toBe(`${home(today)}/tmp/a.png`);
  // Android's folder has no "/Application/" with an id, so the path comes back unchanged.
  expect(toCurrentHome("/data/user/0/hk.jov.vimo/cache/a.png", "/data/user/0/hk.jov.vimo/files")).toBe(
    "/data/user/0/hk.jov.vimo/cache/a.png",
  );
});

test.each(["/a/plain.png", "/a/保單 100%.pdf", "/a/b?c#d.png"])("%s stays the same as an address and back", (path) => {
  expect(plainPath(fileAddress(path))).toBe(path);
  // An address is decoded before it is encoded. Otherwise the second pass would turn "%25" into
  // "%2525".
  expect(fileAddress(fileAddress(path))).toBe(fileAddress(path));
});

// A known content type wins over any name. "application/octet-stream" isn't in the table, so the
// `filename` header decides. The URL comes last, without its query.
test.each([
  ["https://example.com/doc?name=a.png", { "content-type": "application/pdf; charset=binary" }, ".pdf"],
  ["https://example.com/doc", { "content-disposition": 'attachment; filename="Claim 1.PDF"' }, ".pdf"],
  ["https://example.com/doc", { "content-type": "application/octet-stream", filename: "card.jpeg" }, ".jpeg"],
  ["https://example.com/generic/documents/card.pdf?x=1", {}, ".pdf"],
  ["https://example.com/doc", {}, ""],
])("%s with the headers %j has the extension %j", (url, headers, extension) => {
  expect(extensionFor(url, headers as Record<string, string>)).toBe(extension);
});
