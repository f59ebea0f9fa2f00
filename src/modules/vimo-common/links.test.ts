import { waitFor } from "@testing-library/react";
import { PASSCODE_NOT_PASS } from "@/framework/actionTypes";
import { loadModules, setModuleList } from "@/framework/loadModules";
import { deepLinkActionRegistry, homePagePopUpRegistry, reducerRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { setIsAutoRedirecting } from "@/framework/system/systemActions";
import type { Origin } from "@/platform/links/links";
import { calls, simulate } from "@/platform/simulator";
import { connectSandbox, playFault } from "@/scripts/connectSandbox";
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
const { dispatch } = store;
const asked = (service: string) => calls(service).map(({ args }) => args);

/** Dispatches the link's action, as the system does. */
function follow(link: string, origin?: Origin): void {
  const [key = ""] = link.split("?");
  const action = deepLinkActionRegistry.getActionByLink(key)?.("Component1", APP + link, origin);
  if (!action) throw new Error(`Nobody answers ${key}`);
  store.dispatch(action);
}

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
  reducerRegistry.register("system", "lock", (lock = { unlocked: true }, { type }) =>
    type === PASSCODE_NOT_PASS ? { unlocked: false } : lock,
  );
  setModuleList(moduleList);
  await loadModules({ modules: { "vimo-home-revamp": {}, "vimo-common": settings } });
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ["(852) 2519 0000", "tel:+85225190000"],
  ["+852 2802 0000", "tel:+85228020000"],
])("%s dials", (number, dialled) => {
  follow(`vimo-common/make-call?contactNumber=${enc(number)}`);
  expect(asked("links")).toEqual([[dialled, "app"]]);
});

test.each<[origin: Origin, next: Origin, when: string]>([
  ["app", "app", "is known"],
  ["outside", "page", "is known"],
  ["app", "app", "is still on its way"],
])(
  "a disclaimer that shows once is skipped, for a link from %s, which goes on as %s: that it's accepted %s",
  (...row) => {
    const [origin, next, when] = row;
    const learn = () => dispatch(fetchTncDisclaimerStateSuccess({ disclaimerIds: ["sleepCoach"] }));
    if (when === "is known") learn();
    follow("vimo-common?disclaimer=sleepCoach", origin);
    if (when !== "is known") learn();
    expect(asked("links")).toEqual([[expect.stringContaining(`${APP}coach?`), next]]);
  },
);

describe("documents", () => {
  const open = () => follow(`vimo-common/open-pdf?pdfUrl=${enc(`${SITE}/api/public/documents/en/claim-guide.pdf`)}`);

  test("one opens", async () => {
    open();
    await waitFor(() => expect(asked("documentViewer")).toHaveLength(1));
  });

  test("a stranger's opens in the phone's browser, where it can't pass for one of ours", () => {
    window.open = jest.fn();
    const address = "https://evil.example/policy.pdf";
    follow(`vimo-common/open-pdf?pdfTitle=${enc("Your policy")}&pdfUrl=${enc(address)}`, "outside");
    expect([asked("links"), loading]).toEqual([[[address, "app"]], []]);
  });

  test.each([
    ["one is missing", { status: 404, delay: 50 }, ""],
    ["the app locks itself meanwhile", { delay: 1000 }, PASSCODE_NOT_PASS],
  ])("no loading sign stays when %s", async (_what, fault, meanwhile) => {
    await playFault({ route: "/api/public/documents/*", ...fault });
    open();
    await waitFor(() => expect(loading).toEqual([true]));
    if (meanwhile) dispatch({ type: meanwhile });
    await waitFor(() => expect(loading).toEqual([true, false]));
    expect(asked("documentViewer")).toEqual([]);
  });
});

describe("sharing", () => {
  beforeEach(() => simulate({ share: { next: "cancelled" } }));
  const ended = (type = actions.DEEPLINK_TO_SHARE_SUCCESS) => waitFor(() => expect(sent).toContain(type));

  test("a message has its values, and the pop-up that led here ends with it, shared or not", async () => {
    homePagePopUpRegistry.register("invite", 300);
    const values = enc(JSON.stringify({ count: 3, name: "${count}" }));
    follow(`vimo-common/share?message=${enc("${count} friends of ${name}")}&passProps=${values}&journeyName=invite`);
    await ended();
    expect(asked("share")).toEqual([[{ message: "3 friends of ${count}", hideCopy: false }]]);
    expect(homePagePopUpRegistry.getIsJourneyEnded("invite")).toBe(true);
  });

  test("a failure is told", async () => {
    simulate({ share: { next: "failed" } });
    follow("vimo-common/share?message=a&disableCopy=true");
    await ended(actions.DEEPLINK_TO_SHARE_FAILURE);
    expect(asked("share")).toEqual([[{ message: "a", hideCopy: true }]]);
  });

  test("pop-ups don't wait for one whose values can't be read", async () => {
    homePagePopUpRegistry.register("invite", 300);
    follow("vimo-common/share?message=a&passProps=%7B&journeyName=invite");
    await ended(actions.DEEPLINK_TO_SHARE_FAILURE);
    expect(homePagePopUpRegistry.getIsJourneyEnded("invite")).toBe(true);
  });

  test.each([
    [`url=${enc("file:///data/policy.pdf")}`, {}],
    [`url=${enc("https://jov.example/a")}`, { url: "https://jov.example/a" }],
    ["urls=file:///data/policy.pdf&filename=policy.pdf&appId=1", {}],
  ])("a link can't attach a file of the app: %s", async (query, added) => {
    follow(`vimo-common/shareSingle?social=whatsapp&message=Hi&${query}`);
    await ended();
    expect(asked("share")).toEqual([[{ social: "whatsapp", message: "Hi", ...added }]]);
  });

  test("a template becomes a link, and takes the pop-up's name along", () => {
    follow("vimo-common/shareTemplate?templateId=constructor");
    follow("vimo-common/shareTemplate?templateId=invitation&journeyName=invite", "app");
    const query = "message=Come&passProps=&journeyName=invite";
    expect(asked("links")).toEqual([[`${APP}vimo-common/share?${query}`, "app"]]);
  });
});
