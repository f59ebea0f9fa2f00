import { defineFeature } from "@/framework/defineFeature";
import { reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { writeText } from "@/platform/storage/files";
import { readSandbox, simulateFault } from "@/scripts/connectSandbox";
import { applySettings, signIn } from "@/scripts/requestHelpers";
import { uploadFileEBIPClaim, uploadFileEBOPPendingClaim, uploadFilePncClaim } from "./uploadClaimDoc";

interface Arrived {
  path: string;
  query: object;
  headers: Record<string, string>;
  body: string;
}

const claim = { eRequestNumber: "R1", documentTitle: "Receipt", certificateNumber: "C1", other: "left out" };
const uri = "/cache/a.PDF";
const content = btoa("%PDF");

beforeEach(async () => {
  await signIn();
  for (const [name, settings] of [
    ["vimo-eb", { ebUploadDocUrl: "http://localhost/api/claims/eb/documents" }],
    ["vimo-gi", { pncUploadDocUrl: "http://localhost/api/claims/pnc/documents" }],
  ] as const) {
    const feature = defineFeature(name, { outlivesCustomer: true });
    reducerRegistry.register(name, "config", feature.configReducer);
    reducerRegistry.replaceReducers();
    store.dispatch(feature.appendServerConfig(settings));
  }
  applySettings({ system: { fetchRetryCount: 1, fetchRetryDelay: [0.001] } });
  await writeText(uri, "%PDF");
});

async function arrived(): Promise<Arrived[]> {
  const requests = (await readSandbox("/sandbox/requests")) as Arrived[];
  return requests.filter(({ path }) => path.startsWith("/api/claims"));
}

const eb = { documentTitle: "Receipt", certificateNumber: "C1", lineOfBusiness: "HEALTH", cartonNumber: "R1" };
const pnc = { documentTitle: "Receipt", lineOfBusiness: "PNC", cartonNumber: "R1" };

test.each([
  ["an in-patient claim", uploadFileEBIPClaim, "eb", {}, "EB", eb],
  ["a pending out-patient claim", uploadFileEBOPPendingClaim, "eb", { claimType: "opPendingClaim" }, "EB", eb],
  ["a general-insurance claim", uploadFilePncClaim, "pnc", {}, "PnC", pnc],
])("a document for %s is sent to the right service", async (_claim, upload, line, query, suffix, document) => {
  expect(await upload(claim, uri, "Receipt.PDF")).toEqual({ file: { uri, fileName: "Receipt.PDF" } });
  const [request] = await arrived();
  expect(request).toMatchObject({ path: `/api/claims/${line}/documents`, query });
  expect(request?.headers["x-jovhk-bundleid"]).toMatch(new RegExp(`^R1_[\\da-f-]{36}_${suffix}$`));
  const { documentBase } = JSON.parse(request?.body ?? "").document;
  expect(documentBase).toMatchObject({ ...document, content, documentType: "PDF" });
  // MIME types are only known for extensions in lower case.
  expect(documentBase).not.toHaveProperty("mimetype");
  expect(documentBase).not.toHaveProperty("other");
});

test("a retry has the same id, and another upload a new one", async () => {
  await simulateFault({ route: "/api/claims/pnc/documents", status: 500, times: 1 });
  await uploadFilePncClaim(claim, uri, "a.pdf");
  await uploadFilePncClaim(claim, uri, "a.pdf");
  const [first, repeated, other] = (await arrived()).map(({ headers }) => headers["x-jovhk-bundleid"]);
  expect(repeated).toBe(first);
  expect(other).not.toBe(first);
});

test("a document that the service refuses isn't sent again", async () => {
  await simulateFault({ route: "/api/claims/pnc/documents", status: 413 });
  expect(await uploadFilePncClaim(claim, uri, "a.pdf")).toMatchObject({ error: { status: 413 } });
  expect(await arrived()).toHaveLength(1);
});

test("uploads have a longer timeout than other requests", async () => {
  applySettings({ system: { fetchConnectionTimeout: 0.1 } });
  await simulateFault({ route: "/api/claims/pnc/documents", delay: 300 });
  expect(await uploadFilePncClaim(claim, uri, "a.pdf")).not.toHaveProperty("error");
});

const refused = (fault: object) => () => simulateFault({ route: "/api/claims/pnc/documents", ...fault });

test.each<[what: string, prepare: () => unknown, uri: string, error: object]>([
  ["a response without content", refused({ status: 204 }), uri, { message: "204" }],
  ["a web page as the response", refused({ body: "<html>" }), uri, { message: expect.any(String) }],
  [
    "an error of the service",
    refused({ status: 500 }),
    uri,
    { status: 500, url: "http://localhost/api/claims/pnc/documents" },
  ],
  [
    "a signed-out customer",
    () => store.dispatch({ type: "SIGN_OUT" }),
    uri,
    { code: 100, message: expect.any(String) },
  ],
  ["a missing file", () => undefined, "/cache/none.pdf", { message: "There is no file /cache/none.pdf" }],
  ["an empty path", () => undefined, "", { message: "uri, fileName or base64 not found" }],
])("%s results in an error that the page can read", async (_what, prepare, from, error) => {
  await prepare();
  expect(await uploadFilePncClaim(claim, from, "a.pdf")).toEqual({ error, file: { uri: from, fileName: "a.pdf" } });
});
