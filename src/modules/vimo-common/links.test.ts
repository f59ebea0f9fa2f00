/*
 * Follows links through the real store and the loaded modules, up to the call that reaches a
 * simulated service of the phone. `follow` finds the handler for a link and dispatches its action;
 * `argsOf` then returns what a service was called with. Before each test, the app is reset and a
 * spy on the store starts to fill `sent` and `loading`. Documents and sharing finish later, so
 * their tests wait for a result.
 */
import { waitFor } from "@testing-library/react";
import { PASSCODE_NOT_PASS } from "@/framework/actionTypes";
import { loadModules, setModuleList } from "@/framework/loadModules";
import { deepLinkActionRegistry, homePagePopUpRegistry, reducerRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { setIsAutoRedirecting } from "@/framework/system/systemActions";
import type { Origin } from "@/platform/links/links";
import { calls, simulate } from "@/platform/simulator";
import { connectSandbox, simulateFault } from "@/scripts/connectSandbox";
import { fetchTncDisclaimerStateSuccess } from "@/src/shared/customer/actions/tncDisclaimerStateActions";
import type { CommonConfig } from "@/src/shared/messages/commonTypes";
import { moduleList } from "../moduleList";
import * as actions from "./actions/deepLinkActions";

const APP = "vivuzizersit://";
const SITE = "https://www.jov.example";
const enc = encodeURIComponent;

const settings: CommonConfig = {
  disclaimers: {
    sleepCoach: {
      title: "Sleep",
      showOnce: true,
      buttons: [
        { label: "Leaflet", deepLink: "vimo://leaflet" },
        { label: "Accept", deepLink: "vimo://coach", saveTncDisclaimerState: true },
      ],
    },
  },
  share: { invitation: { host: "vimo-common", pathname: "/share", query: { message: { en: "Come", zh: "來吧" } } } },
};

const sent: string[] = [];
/** The payloads of all actions that show or hide the loading view. */
const loading: boolean[] = [];
/**
 * Taken before the spy replaces `store.dispatch`, so the spy can pass actions on without calling
 * itself. What a test dispatches with it directly isn't recorded in `sent`.
 */
const { dispatch } = store;
const argsOf = (service: string) => calls(service).map(({ args }) => args);

/** Dispatches the link's action, as the system does. */
function follow(link: string, origin?: Origin): void {
  // The key has no query: "vimo-common/make-call?contactNumber=1" gives "vimo-common/make-call".
  // The handler gets the whole link, with the scheme.
  const [key = ""] = link.split("?");
  const action = deepLinkActionRegistry.getActionByLink(key)?.("Component1", APP + link, origin);
  if (!action) throw new Error(`No handler for ${key}`);
  // Goes through the store's property and not the constant above, so the spy sees the action.
  store.dispatch(action);
}

// The spy is in place before the modules load, so `sent` also contains what they dispatch while
// loading. The two lists are emptied and not replaced, because they are constants that the spy and
// the tests share.
beforeEach(async () => {
  resetForTests();
  await connectSandbox();
  sent.length = 0;
  loading.length = 0;
  jest.spyOn(store, "dispatch").mockImplementation((action) => {
    sent.push(action.type);
    if (setIsAutoRedirecting.match(action)) loading.push(action.payload);
    return dispatch(action);
  });
  // The app counts as unlocked until `PASSCODE_NOT_PASS` arrives. Nothing here unlocks it again,
  // so a test that locks the app relies on the reset before the next one.
  reducerRegistry.register("system", "lock", (lock = { unlocked: true }, { type }) =>
    type === PASSCODE_NOT_PASS ? { unlocked: false } : lock,
  );
  setModuleList(moduleList);
  await loadModules({ modules: { "vimo-home-revamp": {}, "vimo-common": settings } });
});
afterEach(() => jest.restoreAllMocks());

// Brackets and spaces are removed, and a plus sign is added where the number has none.
test.each([
  ["(852) 2519 0000", "tel:+85225190000"],
  ["+852 2802 0000", "tel:+85228020000"],
])("%s is dialled", (number, dialled) => {
  follow(`vimo-common/make-call?contactNumber=${enc(number)}`);
  expect(argsOf("links")).toEqual([[dialled, "app"]]);
});

// The target is the link of the button that accepts, "coach", although "leaflet" comes first in
// the configuration. A link from "outside" opens that target as "page", so it doesn't pass for one
// of the app's own.
test.each<[origin: Origin, next: Origin, when: string]>([
  ["app", "app", "is known"],
  ["outside", "page", "is known"],
  ["app", "app", "is still loading"],
])("an accepted disclaimer is skipped: origin %s, target opens as %s, the consent %s", (...row) => {
  const [origin, next, when] = row;
  const learn = () => dispatch(fetchTncDisclaimerStateSuccess({ disclaimerIds: ["sleepCoach"] }));
  if (when === "is known") learn();
  follow("vimo-common?disclaimer=sleepCoach", origin);
  // Here the consent arrives after the link. The handler has to wait for it, or the disclaimer
  // would show and no link would open.
  if (when !== "is known") learn();
  expect(argsOf("links")).toEqual([[expect.stringContaining(`${APP}coach?`), next]]);
});

describe("documents", () => {
  const open = () => follow(`vimo-common/open-pdf?pdfUrl=${enc(`${SITE}/api/public/documents/en/claim-guide.pdf`)}`);

  test("open in the viewer", async () => {
    open();
    await waitFor(() => expect(argsOf("documentViewer")).toHaveLength(1));
  });

  test("from untrusted links open in the phone's browser, where they can't look like the insurer's", () => {
    window.open = jest.fn();
    const address = "https://evil.example/policy.pdf";
    follow(`vimo-common/open-pdf?pdfTitle=${enc("Your policy")}&pdfUrl=${enc(address)}`, "outside");
    // The empty second list shows that no loading view appears, as the app itself fetches nothing.
    expect([argsOf("links"), loading]).toEqual([[[address, "app"]], []]);
  });

  // The delays keep the request open for a while, so the loading view can be seen before the
  // request fails or the app locks.
  test.each([
    ["the document is missing", { status: 404, delay: 50 }, ""],
    ["the app locks meanwhile", { delay: 1000 }, PASSCODE_NOT_PASS],
  ])("leave no loading view if %s", async (_what, fault, meanwhile) => {
    await simulateFault({ route: "/api/public/documents/*", ...fault });
    open();
    await waitFor(() => expect(loading).toEqual([true]));
    if (meanwhile) dispatch({ type: meanwhile });
    // One `true` has to be followed by one `false`. A missing `false` would leave the loading view
    // over the app.
    await waitFor(() => expect(loading).toEqual([true, false]));
    expect(argsOf("documentViewer")).toEqual([]);
  });
});

describe("sharing", () => {
  // By default, the customer cancels. That still counts as success, so `ended` waits for the
  // success action unless a test names another.
  beforeEach(() => simulate({ share: { next: "cancelled" } }));
  const ended = (type = actions.DEEPLINK_TO_SHARE_SUCCESS) => waitFor(() => expect(sent).toContain(type));

  test("a message contains its values, and ends the pop-up that opened it, shared or not", async () => {
    homePagePopUpRegistry.register("invite", 300);
    // The value of `name` looks like a placeholder itself. Values are filled in once and not
    // searched again: `count` becomes 3, while the "${count}" that came from `name` stays as text.
    const values = enc(JSON.stringify({ count: 3, name: "${count}" }));
    follow(`vimo-common/share?message=${enc("${count} friends of ${name}")}&passProps=${values}&journeyName=invite`);
    await ended();
    expect(argsOf("share")).toEqual([[{ message: "3 friends of ${count}", hideCopy: false }]]);
    expect(homePagePopUpRegistry.getIsJourneyEnded("invite")).toBe(true);
  });

  test("a failure is reported", async () => {
    simulate({ share: { next: "failed" } });
    follow("vimo-common/share?message=a&disableCopy=true");
    await ended(actions.DEEPLINK_TO_SHARE_FAILURE);
    expect(argsOf("share")).toEqual([[{ message: "a", hideCopy: true }]]);
  });

  test("a message with invalid values doesn't block the next pop-up", async () => {
    homePagePopUpRegistry.register("invite", 300);
    // "%7B" decodes to a single "{", which isn't valid JSON. The failure must still end the
    // pop-up's journey.
    follow("vimo-common/share?message=a&passProps=%7B&journeyName=invite");
    await ended(actions.DEEPLINK_TO_SHARE_FAILURE);
    expect(homePagePopUpRegistry.getIsJourneyEnded("invite")).toBe(true);
  });

  // The second value of a row is what may remain of the attachment. An https address is kept; a
  // file address is dropped from `url` and from `urls`, together with `filename` and `appId`. The
  // message is shared in each case.
  test.each([
    [`url=${enc("file:///data/policy.pdf")}`, {}],
    [`url=${enc("https://jov.example/a")}`, { url: "https://jov.example/a" }],
    ["urls=file:///data/policy.pdf&filename=policy.pdf&appId=1", {}],
  ])("a link can't attach a file of the app: %s", async (query, added) => {
    follow(`vimo-common/shareSingle?social=whatsapp&message=Hi&${query}`);
    await ended();
    expect(argsOf("share")).toEqual([[{ social: "whatsapp", message: "Hi", ...added }]]);
  });

  // "constructor" isn't a configured template and opens nothing, so only the second link reaches
  // the phone. Its message is already the English one, and `journeyName` is added so that "/share"
  // can end the right pop-up.
  test("a template opens as a link, with the pop-up's name", () => {
    follow("vimo-common/shareTemplate?templateId=constructor");
    follow("vimo-common/shareTemplate?templateId=invitation&journeyName=invite", "app");
    const query = "message=Come&passProps=&journeyName=invite";
    expect(argsOf("links")).toEqual([[`${APP}vimo-common/share?${query}`, "app"]]);
  });
});
