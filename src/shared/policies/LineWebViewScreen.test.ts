// Links on policies' pages. They open in the page itself, in the phone's viewer, in another app, or not at all.
import type { RootState } from "@/framework/state";
import { calls, simulate } from "@/platform/simulator";
import { GiWebViewScreen } from "@/src/modules/vimo-gi/GiWebViewScreen";
import { LifeWebViewScreen } from "@/src/modules/vimo-life/LifeWebViewScreen";

const site = "https://www.jov.example";
/**
 * The empty entry checks that blanks are skipped. Every path contains "", so it would otherwise
 * turn each link on the insurer's site into a document.
 */
const config = { documentAPI: ["", "/api/documents"] };
const state: RootState = { "vimo-life": { config }, "vimo-gi": { config } };

async function follow(Screen: typeof LifeWebViewScreen | typeof GiWebViewScreen, url: string): Promise<string> {
  const screen = new Screen({ ...Screen.mapStateToProps(state), componentId: "1" } as never);
  // Both methods are stubbed, so the test sees which one the screen chooses, and no file is
  // loaded.
  const openPDF = jest.spyOn(screen, "openPDF").mockResolvedValue();
  const showDocument = jest.spyOn(screen, "showDocument").mockResolvedValue();
  // Links may already be recorded, so only an increase counts as opened by this click.
  const before = calls("links").length;
  const isLoaded = screen.onShouldStartLoadWithRequest({ url, navigationType: "click", canGoBack: false });
  // Lets pending promises settle, in case a link is opened after the handler has returned.
  await new Promise((resolve) => setTimeout(resolve, 0));
  if (isLoaded) return "page";
  if (showDocument.mock.calls.length > 0) return "document";
  if (openPDF.mock.calls.length > 0) return "PDF";
  return calls("links").length > before ? "outside" : "nothing";
}

beforeEach(() => jest.spyOn(window, "open").mockReturnValue(null));
afterEach(() => jest.restoreAllMocks());

// The second link has the mark in its query, not its path, and the third is on a host that the
// build settings don't list, so neither is a document. On iOS the lines differ: life takes over
// the PDF but loads the `target=blank` link, and general insurance does the reverse.
test.each([
  // In this order: life and general insurance on Android, then both on iOS.
  [`${site}/api/documents/1`, "document document document document"],
  [`${site}/home?next=/api/documents/1`, "page page page page"],
  ["https://partner.example/api/documents/1", "page page page page"],
  [`${site}/guide.pdf`, "PDF PDF PDF page"],
  [`${site}/terms?target=blank`, "outside outside page outside"],
  ["tel:+85225190000", "outside outside outside outside"],
  ["vivuzizersit://vimo-home?target=blank", "nothing nothing nothing nothing"],
])("%s opens, by system and line: %s", async (url, expected) => {
  const found: string[] = [];
  for (const os of ["android", "ios"] as const) {
    for (const Screen of [LifeWebViewScreen, GiWebViewScreen]) {
      simulate({ device: { os }, buildSettings: { TRUSTED_HOSTS: "www.jov.example" } });
      found.push(await follow(Screen, url));
    }
  }
  // One joined string shows all four results at once if a case fails.
  expect(found.join(" ")).toBe(expected);
});
