import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { downloadAndOpenPdf, openRemotePdf } from "@/net/pdf";
import { calls, simulate } from "@/platform/simulator";
import { exists } from "@/platform/storage/files";
import { downloadAndOpen, openTemporaryFile, writeToCache } from "../bridge/files";
import { openPageDocument } from "./pageDocument";

const address = "https://partner.example/leaflet.pdf";
const state = (jovId: string, unlocked: boolean) =>
  ({ persistedReducer: { auth: { jovId } }, system: { lock: { unlocked } } }) as unknown as RootState;
const present = state("JOV1", true);
const locked = state("JOV1", false);

beforeEach(() => simulate({ http: { fetch: async () => new Response("%PDF") } }));
afterEach(() => jest.restoreAllMocks());

/** Changes the state while a document loads. Resolves with the number of documents that have opened then. */
async function shown(open: () => unknown, before: RootState, after: RootState): Promise<number> {
  const spy = jest.spyOn(store, "getState").mockReturnValue(before);
  const opening = Promise.resolve(open());
  spy.mockReturnValue(after);
  await opening.catch(() => undefined);
  await new Promise((resolve) => setTimeout(resolve, 20));
  return calls("documentViewer").length;
}

const pageDocument = () => openPageDocument(address, { encoded: [], hasCustomer: true });

test.each([
  ["the customer is there", present, present, 1],
  ["another customer is there", present, state("JOV2", true), 0],
  ["the app was locked all the time, and admits the page", locked, locked, 1],
  ["nobody has signed in", {}, {}, 1],
])("when a document arrives, %s", async (_who, before, after, count) => {
  expect(await shown(pageDocument, before, after)).toBe(count);
});

test("a document bears the name that its server gives it, not that of the page", async () => {
  const headers = { "content-disposition": "inline; filename*=UTF-8''%E7%B4%A2%E5%84%9F%E6%8C%87%E5%8D%97.pdf" };
  simulate({ http: { fetch: async () => new Response("%PDF", { headers }) } });
  await openPageDocument(address, { title: "Our forms", encoded: [], hasCustomer: false });
  expect(calls("documentViewer").map(({ args }) => args[0])).toEqual(["/cache/索償指南.pdf"]);
});

test.each([
  ["a page", pageDocument],
  ["a page's link", () => downloadAndOpen(address)],
  ["a page's own making", () => openTemporaryFile(writeToCache("data:application/pdf;base64,JVBERg==", "pdf"))],
  ["a link to a leaflet", () => openRemotePdf({ pdfUrl: address })],
  ["a policy", () => downloadAndOpenPdf({ payload: { pdfUrl: address } })],
])("a document of %s that arrives after the lock stays closed", async (_road, open) => {
  expect(await shown(open, present, locked)).toBe(0);
  expect(await exists("/cache/temporary/leaflet.pdf")).toBe(false);
});
