import { REPORTER_SCRIPT, readFileScript, readReport } from "./pageReports";

const PICTURE = "data:image/png;base64,UVI=";

const { createObjectURL } = URL;
afterEach(() => {
  URL.createObjectURL = createObjectURL;
  jest.restoreAllMocks();
});

// jsdom can only read its own files, and the tests' `Blob` comes from Node.
const make = () => URL.createObjectURL(new File(["QR"], "ticket.png", { type: "image/png" }));

test.each([
  ["can be read after the page has forgotten it", make, PICTURE],
  ["can be read from its data address", () => PICTURE, PICTURE],
  ["is reported as empty if its address has gone", () => "blob:gone", ""],
])("a file that a page has created %s", async (_what, address, content) => {
  URL.createObjectURL = () => "blob:1";
  jest.spyOn(globalThis, "fetch").mockRejectedValue(new Error("Nothing has this address"));
  const report = await new Promise<string>((resolve) => {
    Object.assign(window, { ReactNativeWebView: { postMessage: resolve } });
    new Function(REPORTER_SCRIPT)();
    new Function(readFileScript(address()))();
  });
  expect(readReport(report)).toBe(`file ${content}`);
});
