import { store } from "@/framework/store/storeIndex";
import { calls, emit } from "@/platform/simulator";
import { simulateFault } from "@/scripts/connectSandbox";
import { passTime, resultOrError, signIn, startClock } from "@/scripts/requestHelpers";
import { getToken } from "./auth/authSelectors";
import { downloadDocument } from "./downloadDocument";
import { downloadAndOpenPdf, openRemotePdf } from "./pdf";

const TRUSTED = "https://www.jov.example";
const DOCUMENTS = "/api/generic/documents/";
const PAGE = "/pages/document.pdf";

beforeEach(signIn);
afterEach(() => jest.useRealTimers());

test.each<[address: string, options: Parameters<typeof downloadDocument>[1], withToken: boolean]>([
  [`${TRUSTED}${DOCUMENTS}a.pdf`, {}, true],
  [`https://my.www.jov.example${DOCUMENTS}a.pdf`, {}, true],
  [`https://evil.example${DOCUMENTS}a.pdf`, {}, false],
  [`http://www.jov.example${DOCUMENTS}a.pdf`, {}, false],
  [`${TRUSTED}${PAGE}`, {}, false],
  [`${TRUSTED}${PAGE}`, { mark: "" }, false],
  [`${TRUSTED}${PAGE}`, { mark: "/pages/" }, true],
  [`https://evil.example${PAGE}`, { mark: "/pages/" }, false],
  [`https://partner.example${DOCUMENTS}a.pdf`, { hosts: ["partner.example"] }, true],
  [`https://my.partner.example${DOCUMENTS}a.pdf`, { hosts: ["partner.example"] }, false],
  [`${TRUSTED}${DOCUMENTS}a.pdf`, { hosts: ["partner.example"] }, false],
])("%s with %j gets the token: %s", async (address, options, withToken) => {
  const { status } = await downloadDocument(address, options);
  expect(JSON.stringify(calls("files")).includes(getToken(store.getState()))).toBe(withToken);
  expect(status).toBe(withToken || address.endsWith(PAGE) ? 200 : 401);
});

test("a document also opens after the token has expired", async () => {
  startClock(1000);
  const download = downloadDocument(`${TRUSTED}${DOCUMENTS}a.pdf`);
  await passTime(1);
  expect(await download).toMatchObject({ status: 200, path: expect.any(String) });
});

const opened = () => calls("documentViewer").map(({ args }) => args);

test.each([
  ["2024/policy 1.pdf", undefined, [["/cache/policy 1.pdf", "Policy"]]],
  // The server sends this name in a header.
  ["zh/claim-guide.pdf", undefined, [["/cache/索償指南.pdf", "Policy"]]],
  ["..%2F..%2Fkeys", undefined, [["/cache/.._2F.._2Fkeys.pdf", "Policy"]]],
  ["cut.pdf", undefined, []],
  ["gone.pdf", 404, []],
])("opening the document %s (simulated status: %s)", async (name, status, expected) => {
  await simulateFault({ route: `${DOCUMENTS}*`, status });
  await resultOrError(downloadAndOpenPdf({ payload: { pdfUrl: `${TRUSTED}${DOCUMENTS}${name}`, title: "Policy" } }));
  expect(opened()).toEqual(expected);
});

test("a document that arrives while another app is in front opens when the customer comes back", async () => {
  startClock();
  openRemotePdf({ pdfUrl: `${TRUSTED}${PAGE}` });
  emit({ type: "appState", state: "background" });
  await passTime(1);
  expect(opened()).toEqual([]);
  emit({ type: "appState", state: "active" });
  await passTime(1);
  expect(opened()).toHaveLength(1);
});

test("a public document opens with its title, and a missing one causes an error", async () => {
  await openRemotePdf({ pdfUrl: `${TRUSTED}${PAGE}`, pdfTitle: { en: "Leaflet", zh: "單張" } });
  expect(opened()).toEqual([[expect.stringMatching(/^\/cache\/\d+\.pdf$/), "Leaflet"]]);
  expect(await resultOrError(openRemotePdf({ pdfUrl: `${TRUSTED}/nothing.pdf` }))).toMatchObject({ status: 404 });
  // A web page instead of the document, although the address ends in ".pdf".
  expect(await resultOrError(openRemotePdf({ pdfUrl: `${TRUSTED}/pages/hotel.pdf` }))).toBeInstanceOf(Error);
  expect(opened()).toHaveLength(1);
});
