import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { uuid } from "@/platform/crypto/uuid";
import { PanelHost } from "@/platform/host/PanelHost";
import { currentTree, push, registerScreen, setRoot } from "@/platform/navigation/navigation";
import { calls, simulate } from "@/platform/simulator";
import { exists, writeText } from "@/platform/storage/files";
import { createFakePage, FOREIGN } from "./createFakePage";
import { getFileExt, getMimetype, writeToCache } from "./files";
import type { HostProps } from "./types";

const content = `data:application/pdf;base64,${btoa("%PDF")}`;
const writes = () => calls("files").filter(({ name }) => name.startsWith("write"));

test.each([
  ["a.b.PDF", "PDF", undefined],
  ["a.pdf", "pdf", "application/pdf"],
  ["a.jpg", "jpg", "image/jpg"],
  ["a.", "", undefined],
  ["constructor", undefined, undefined],
])("%s ends with %s and is %s", (name, ext, type) => {
  expect([getFileExt(name), getMimetype(name)]).toEqual([ext, type]);
});

test.each([
  ["no content", "pdf"],
  [content, "../x"],
])("%s can't be kept as %s", async (text, ext) => {
  await expect(writeToCache(text, ext)).rejects.toThrow();
  expect(writes()).toEqual([]);
});

/** Resolves with the path of the document in the viewer. */
async function shown(title: string): Promise<string> {
  await screen.findByRole("dialog", { name: title });
  return calls("documentViewer").at(-1)?.args[0] as string;
}

test("a document that a page brings shows, and goes with the next one", async () => {
  const page = createFakePage();
  render(<PanelHost />);
  const open = (navTitle: string) => {
    page.post({ action: "@VIMO_JS/OPEN_FILE_BASE64", payload: { base64: content, navTitle, ext: "pdf" } }, FOREIGN);
    return shown(navTitle);
  };
  const path = await open("Receipt");
  expect(page.actions).toEqual([{ type: "GOOGLE_ANALYTICS", payload: { screen: "FileViewer/pdf" } }]);
  fireEvent.click(screen.getByRole("button", { name: "Close" }));
  // Some viewers read the file only after they have reported the close.
  expect(await exists(path)).toBe(true);
  await open("Invoice");
  await waitFor(async () => expect(await exists(path)).toBe(false));
});

test("a page opens what the customer picked, which stays, and none of his other documents", async () => {
  const page = createFakePage();
  render(<PanelHost />);
  const open = (uri: string) =>
    page.post({ action: "@VIMO_JS/OPEN_FILE_URI", payload: { uri, fileName: "Receipt.pdf" } }, FOREIGN);
  const picked = `/cache/documents/${uuid()}.pdf`;
  for (const path of [picked, "/cache/Policy.pdf"]) await writeText(path, "%PDF");
  for (const path of ["/cache/Policy.pdf", `${picked}/../../Policy.pdf`, "file:///cache/Policy.pdf"]) open(path);
  expect(calls("documentViewer")).toEqual([]);
  open(picked);
  await shown("Receipt.pdf");
  fireEvent.click(screen.getByRole("button", { name: "Close" }));
  expect(await exists(picked)).toBe(true);
});

const pdf = () => simulate({ http: { fetch: async () => new Response("%PDF") } });
const link = (url: string) => ({ url, navigationType: "click", canGoBack: false }) as const;

/** Opens the page's screen, so that it's in view. */
async function bringToFront(host: HostProps): Promise<void> {
  registerScreen("a/page", () => () => null);
  await setRoot({ stack: { children: [{ name: "a/page" }] } });
  host.componentId = currentTree().tabs[0]?.[0]?.id ?? "";
}

test("a PDF link shows the document under the end of its name", async () => {
  const { bridge, props } = createFakePage();
  await bringToFront(props);
  pdf();
  render(<PanelHost />);
  expect(bridge.onShouldStartLoadWithRequest(link("https://a.example/docs/77_2026_Policy.pdf"))).toBe(false);
  expect(await shown("Policy.pdf")).toBe("/cache/temporary/Policy.pdf");
});

test("who follows a link to a document that is missing learns it", async () => {
  const { bridge, props } = createFakePage();
  await bringToFront(props);
  simulate({ dialogs: { alert: 0 }, http: { fetch: async () => new Response("<h1>Welcome to our network</h1>") } });
  bridge.handleOpenPdf("https://a.example/Links.pdf");
  await waitFor(() => expect(calls("dialogs")).toHaveLength(1));
  expect(calls("documentViewer")).toEqual([]);
});

test("a page under another screen opens no document over that one, and dials no number", async () => {
  const { bridge, props } = createFakePage();
  await bringToFront(props);
  await push(props.componentId, { name: "a/page" });
  pdf();
  bridge.handleOpenPdf("https://a.example/late.pdf");
  expect(bridge.onShouldStartLoadWithRequest(link("tel:+85225190000"))).toBe(false);
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect([...calls("documentViewer"), ...calls("links")]).toEqual([]);
});

test.each([
  ["about:blank", false, []],
  ["tel:+85225190000", false, ["tel:+85225190000"]],
  ["mailto:care@jov.example", false, ["mailto:care@jov.example"]],
  ["https://a.example/page", true, []],
])("%s loads in the page: %s", (url, loads, outside) => {
  expect(createFakePage().bridge.onShouldStartLoadWithRequest(link(url))).toBe(loads);
  expect(calls("links").map(({ args }) => args[0])).toEqual(outside);
});
