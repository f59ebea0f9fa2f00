// Documents that policies' pages link to, in the format of each of the insurer's services.
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { calls, simulate } from "@/platform/simulator";
import { exists, readBase64 } from "@/platform/storage/files";
import { readDocumentRecord } from "@/src/modules/vimo-gi/readDocumentRecord";
import { readAttachment } from "@/src/modules/vimo-life/readAttachment";
import { openLineDocument, type ReadReply } from "./lineDocuments";

const CONTENT = "%PDF-1.4";
const PDF = { "content-type": "application/pdf" };

const documentRecord = (fileName?: string, MIMEType?: string, documentContent: string | null = btoa(CONTENT)) =>
  JSON.stringify({
    documentDownloadResponse: {
      result: { fileName, retrieveDocumentDetailsResponse: { documentBase: { MIMEType, documentContent } } },
    },
  });

/** Resolves with the path of the document that the viewer shows, or with undefined if it shows none. */
async function open(read: ReadReply, path: string, reply: Response): Promise<string | undefined> {
  simulate({ http: { fetch: async () => reply } });
  const address = `https://api.jov.example/documents/${path}`;
  await openLineDocument(address, { mark: "/documents/", read, hasCustomer: true }).catch(() => undefined);
  const shown = calls("documentViewer")[0]?.args[0] as string | undefined;
  if (shown) expect(atob(await readBase64(shown))).toBe(CONTENT);
  return shown;
}

afterEach(() => jest.restoreAllMocks());

test.each([
  ["Statement.pdf?type=genericDoc", { filename: "June 2026.pdf" }, "June 2026.pdf"],
  ["Policy%20Schedule.pdf?type=genericDoc", {}, "Policy Schedule.pdf"],
  ["..%2F..%2Fauth?type=genericDoc", {}, "auth.pdf"],
  ["1?type=genericDoc", { filename: "../../documents/auth" }, "auth"],
  ["1", { "content-disposition": `attachment; filename="A; 1.pdf"; MIMEType=application/pdf` }, "A; 1.pdf.pdf"],
  ["1", { "content-disposition": "attachment;MIMEType='image/png';filename=../card" }, "card.png"],
  ["contract", { "content-disposition": "attachment" }, "contract.pdf"],
  ["contract", { "content-disposition": `inline; filename="A"` }, "contract.pdf"],
])("the file of %s, sent with %j, is called %s", async (path, headers, name) => {
  const reply = new Response(CONTENT, { headers: { ...PDF, ...headers } });
  expect(await open(readAttachment, path, reply)).toBe(`/cache/${name}`);
});

test.each([
  ["保單 1", "application/pdf", "保單 1.pdf"],
  ["../../auth", "application/pdf", "auth.pdf"],
  [undefined, "image/jpeg", "contract.jpg"],
])("a document inside a record, with the name %s and the type %s, is called %s", async (fileName, type, name) => {
  const reply = new Response(documentRecord(fileName, type), { headers: { "content-type": "application/json" } });
  expect(await open(readDocumentRecord, "contract", reply)).toBe(`/cache/${name}`);
});

const page = () => new Response("<h1>Sorry</h1>", { headers: { "content-type": "text/html; charset=UTF-8" } });
test.each<[string, ReadReply, string, () => Response]>([
  ["a missing document", readAttachment, "1?type=genericDoc", () => new Response(CONTENT, { status: 404 })],
  ["a web page instead of a shared document", readDocumentRecord, "1?type=genericDoc", page],
  ["a web page instead of a file", readAttachment, "1", page],
  ["a web page instead of a record", readDocumentRecord, "1", page],
  ["a record without content", readDocumentRecord, "1", () => new Response(documentRecord("A", "image/png", null))],
])("%s opens nothing, and leaves no file", async (_what, read, path, reply) => {
  expect(await open(read, path, reply())).toBeUndefined();
  expect([await exists("/cache/1"), await exists("/cache/1.html")]).toEqual([false, false]);
});

test("a document that arrives after the app was locked doesn't open", async () => {
  const phone = (unlocked: boolean) =>
    ({ persistedReducer: { auth: { jovId: "JOV1" } }, system: { lock: { unlocked } } }) as unknown as RootState;
  const state = jest.spyOn(store, "getState").mockReturnValue(phone(true));
  const opening = open(readAttachment, "1", new Response(CONTENT, { headers: PDF }));
  state.mockReturnValue(phone(false));
  expect(await opening).toBeUndefined();
});
