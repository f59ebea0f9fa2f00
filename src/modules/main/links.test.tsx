// Follows links from the phone's event to what they open, with the real screens.
import { act, cleanup, render } from "@testing-library/react";
import {
  ANDROID_BACK_TO_EXIT,
  APP_START_COMPLETED,
  LOAD_USER_CONFIG,
  OPEN_SYSTEM_MESSAGE_OVERLAY,
  PASSCODE_NOT_PASS,
  PASSCODE_PASSED,
} from "@/framework/actionTypes";
import type { FeatureEntry } from "@/framework/featureIndex";
import {
  bootstrap,
  dismissCustomOverlay,
  navigate,
  pop,
  setCurrentTabIndex,
  setSimpleRoot,
  showCustomOverlay,
  showModal,
} from "@/framework/navigation/navigationService";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { screenRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { appStart } from "@/framework/system/appActions";
import { deepLinkToDeepLink } from "@/framework/system/deepLinkActions";
import { beforeLoginRedirect, TARGET_LOGIN } from "@/framework/system/requests";
import { fetchPostLoginConfigSuccess, isLoadingQueueIt, startAppFailure } from "@/framework/system/stateActions";
import {
  navComponentDidAppear,
  SET_INITIAL_PRELOGIN_BANNER_UID,
  SET_IS_PERFORMING_DEEPLINK_TO_DEEPLINK,
} from "@/framework/system/systemActions";
import { getDeepLink, getDestination } from "@/framework/system/systemSelectors";
import { fetchAccessTokenSuccess, signOut } from "@/net/auth/tokenActions";
import { WindowProvider } from "@/platform/device/os";
import { type Origin, openUrl } from "@/platform/links/links";
import * as documentViewer from "@/platform/media/documentViewer";
import { currentTree, frontScreenId, isScreenOpen } from "@/platform/navigation/navigation";
import { emit, simulate } from "@/platform/simulator";
import { writeText } from "@/platform/storage/files";
import * as waitingRoom from "@/platform/vendors/waitingRoom";
import { App } from "@/src/launchApp";
import { localAuthPasscodeSuccess } from "@/src/shared/identity/actions/authActions";
import { openSensitiveDeeplink } from "@/src/shared/links/actions/deepLinkActions";
import { SYSTEM_MESSAGE_ID } from "@/src/shared/messages/systemMessage";
import { moduleList } from "../moduleList";
import { actions, answer, configured, json, prepare, sent, start, tabs, until, untilSent } from "./testApp";
import { screen } from "./testScreens";

// Replaces the screen, since its banners and quick links don't matter here.
jest.mock("./screens/BeforeLoginScreen", () => {
  const { screen: plain }: typeof import("./testScreens") = require("./testScreens");
  return { beforeLoginScreen: plain("system", "beforeLogin") };
});

const SCHEME = "vivuzizersit://";
/** The sign-in feature with empty screens and without sagas. */
const signInFeature: FeatureEntry = {
  ...moduleList.get("vimo-login"),
  load: () => ({
    init() {
      for (const name of ["login", "passcode"]) screenRegistry.register(screen("vimo-login", name));
    },
  }),
};

beforeEach(() => {
  jest.spyOn(console, "warn").mockImplementation(() => undefined);
  prepare([["vimo-login", signInFeature]]);
  simulate({ buildSettings: { CORPORATE_WEB_DOMAIN: "www.jov.example" } });
  answer(() => json(configured({ modules: { sample: {}, "vimo-login": {} } })));
});
afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
  window.history.replaceState(null, "", "/");
});

const open = () => {
  render(<App onOpen={() => {}} />, { wrapper: WindowProvider });
  return act(() => until("system/beforeLogin"));
};
const soon = () => new Promise<void>((resolve) => setTimeout(resolve, 30));
/** Runs a step, and waits until everything that it causes is rendered. */
const after = (step: () => void, wait: () => Promise<void> = () => untilSent("ACTED")) =>
  act(async () => {
    step();
    await wait();
  });
const acted = () => sent("ACTED").map(({ payload }) => payload);

function signIn(fetchTime = new Date().toISOString()) {
  const token = { token: "t", refreshToken: "r", expiresIn: 900, refreshTokenExpiresIn: 900, fetchTime };
  store.dispatch(fetchAccessTokenSuccess(token));
}

// ---- guarded links ----

const page = "vimo-webview?url=https://a.b";
const ways = {
  opened: () => untilSent("ACTED"),
  "sign-in": () => until("vimo-login/login"),
  passcode: () => until("vimo-login/passcode"),
  refused: () => until("system/system-message"),
};
type Customer = "signed out" | "locked" | "unlocked";

test.each<[queue: string, mode: string, who: Customer, way: keyof typeof ways, target?: string, origin?: Origin]>([
  ["", "guest", "signed out", "opened"],
  ["campaign", "guest", "locked", "opened"],
  ["service", "guest", "unlocked", "refused"],
  ["", "login", "signed out", "sign-in"],
  ["campaign", "login", "locked", "passcode"],
  ["campaign", "login", "locked", "passcode", page, "outside"],
  ["campaign", "login", "unlocked", "opened", page, "outside"],
  ["service", "login", "unlocked", "refused"],
  ["campaign", "passcode", "signed out", "sign-in"],
  ["service", "passcode", "signed out", "sign-in", "sample/act"],
  ["service", "passcode", "locked", "passcode", "sample/act"],
  ["service", "passcode", "unlocked", "opened", "sample/act"],
  ["service", "passcode", "unlocked", "refused", "gone/for-good"],
  ["campaign", "passcode", "unlocked", "refused", "sample/act"],
  ["campaign", "passcode", "unlocked", "refused", "vimo-webview?url=https://www.jov.example/x"],
  ["", "login", "unlocked", "refused", "sample/act"],
])("queue %j, mode %j, the app is %s: %s", async (queue, mode, who, way, target = page, origin = "app") => {
  await open();
  const url = `system/deeplink?${new URLSearchParams({ target, queue, mode })}`;
  await after(() => {
    if (who !== "signed out") signIn();
    if (who === "unlocked")
      for (const passed of [localAuthPasscodeSuccess(), { type: PASSCODE_PASSED }]) store.dispatch(passed);
    store.dispatch(deepLinkToDeepLink(frontScreenId(), url, origin));
  }, ways[way]);
  const isStored = way === "sign-in" || way === "passcode";
  const destination = { target: expect.stringContaining(SCHEME), queue, mode, origin };
  expect(getDestination(store.getState())).toEqual(isStored ? destination : null);
});

test.each<[origin: Origin, screenId: string]>([
  ["app", "system/beforeLogin"],
  ["outside", "vimo-login/passcode"],
])("if the app locks before a guarded link of origin %s has opened anything, %s is shown", async (origin, end) => {
  await open();
  await after(() => {
    signIn();
    for (const passed of [localAuthPasscodeSuccess(), { type: PASSCODE_PASSED }]) store.dispatch(passed);
    const link = "system/deeplink?target=sample%2Fact&queue=service&mode=passcode";
    store.dispatch(deepLinkToDeepLink(frontScreenId(), link, origin));
    store.dispatch({ type: PASSCODE_NOT_PASS });
  }, soon);
  await act(() => until(end));
  expect(getDestination(store.getState()) !== null).toBe(origin === "outside");
});

const goOn = () => {
  navigate(frontScreenId(), { screenId: "sample/list" });
  return until("sample/list");
};

test.each<[who: Customer, meanwhile: string, move: () => unknown, isOpened: boolean]>([
  ["unlocked", "opens another page", goOn, false],
  ["unlocked", "stays away until the app locks", () => store.dispatch({ type: PASSCODE_NOT_PASS }), false],
  ["locked", "enters the PIN", () => enter(), true],
])(
  "a campaign's link with a slow waiting room, in an app that is %s, when the customer %s meanwhile",
  async (who, _, move, isOpened) => {
    let pass: (result: waitingRoom.QueueResult) => void = () => undefined;
    jest.spyOn(waitingRoom, "runQueue").mockReturnValue(new Promise((resolve) => (pass = resolve)));
    await open();
    await act(start);
    await after(
      () => {
        signIn();
        if (who === "unlocked")
          for (const passed of [localAuthPasscodeSuccess(), { type: PASSCODE_PASSED }]) store.dispatch(passed);
        fromOutside(`system/deeplink?${new URLSearchParams({ target: page, queue: "campaign", mode: "login" })}`);
      },
      () => untilSent(isLoadingQueueIt.type),
    );
    await act(async () => {
      await move();
      await soon();
    });
    await after(
      () => pass({ state: "Passed", token: "1" }),
      () => (isOpened ? untilSent("ACTED") : soon()),
    );
    expect([acted().length, isScreenOpen("vimo-login/passcode")]).toEqual([isOpened ? 1 : 0, false]);
  },
);

test("a campaign's link that arrives between the PIN and the home screen opens on the home screen", async () => {
  let pass: (result: waitingRoom.QueueResult) => void = () => undefined;
  jest.spyOn(waitingRoom, "runQueue").mockReturnValue(new Promise((resolve) => (pass = resolve)));
  await open();
  await act(start);
  await show("vimo-login/passcode");
  await after(
    () => {
      signIn();
      store.dispatch(localAuthPasscodeSuccess());
      fromOutside(`system/deeplink?${new URLSearchParams({ target: page, queue: "campaign", mode: "login" })}`);
    },
    // Longer than a link waits for the app to lock.
    () => new Promise((resolve) => setTimeout(resolve, 400)),
  );
  const roots = sent(APP_START_COMPLETED).length;
  await after(enter, () => untilSent(APP_START_COMPLETED, roots + 1));
  await act(soon);
  await after(() => pass({ state: "Passed", token: "1" }));
});

test("if the waiting room doesn't respond, the campaign doesn't open later over another page", async () => {
  let pass: (result: waitingRoom.QueueResult) => void = () => undefined;
  jest.spyOn(waitingRoom, "runQueue").mockReturnValue(new Promise((resolve) => (pass = resolve)));
  await open();
  await act(start);
  await show("vimo-login/passcode");
  jest.useFakeTimers({ advanceTimers: true });
  await act(async () => {
    signIn();
    fromOutside(`system/deeplink?${new URLSearchParams({ target: page, queue: "campaign", mode: "login" })}`);
    await jest.advanceTimersByTimeAsync(400);
  });
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  jest.useRealTimers();
  expect(sent(OPEN_SYSTEM_MESSAGE_OVERLAY)).toHaveLength(1);
  await after(enter, () => until("sample/home"));
  await after(() => pass({ state: "Passed", token: "1" }), soon);
  expect(acted()).toEqual([]);
});

test("if the app starts again during a campaign's queue, there is no error, and the link still opens", async () => {
  let pass: (result: waitingRoom.QueueResult) => void = () => undefined;
  jest.spyOn(waitingRoom, "runQueue").mockReturnValue(new Promise((resolve) => (pass = resolve)));
  await open();
  await after(
    () => {
      signIn();
      store.dispatch(localAuthPasscodeSuccess({ passcodeHash: "00", passcodeSalt: "00" }));
      store.dispatch({ type: PASSCODE_NOT_PASS });
      fromOutside(`system/deeplink?${new URLSearchParams({ target: page, queue: "campaign", mode: "login" })}`);
    },
    () => untilSent(isLoadingQueueIt.type),
  );
  await act(() => start());
  await after(() => pass({ state: "Passed", token: "1" }), ways.passcode);
  expect(sent(OPEN_SYSTEM_MESSAGE_OVERLAY)).toEqual([]);
});

test("a link from outside is refused if it hides another guarded link behind a permitted beginning", async () => {
  await open();
  const chosen = `vimo-webview://system/deeplink?${new URLSearchParams({ target: page, mode: "login" })}`;
  const url = `${SCHEME}system/deeplink?${new URLSearchParams({ target: chosen, mode: "guest" })}`;
  await after(() => {
    signIn();
    emit({ type: "link", url });
  }, ways.refused);
});

/** Simulates that the customer has entered the right PIN. */
function enter(): void {
  store.dispatch(fetchPostLoginConfigSuccess(configured()));
  store.dispatch(localAuthPasscodeSuccess());
  store.dispatch({ type: LOAD_USER_CONFIG });
}

test.each<Origin>(["app", "outside"])(
  "a destination of origin %s keeps its origin, and opens once the customer's screens are built",
  async (origin) => {
    await open();
    const link = "system/deeplink?target=sample%2Fact&queue=service&mode=passcode";
    await after(
      () => {
        signIn();
        store.dispatch(deepLinkToDeepLink(frontScreenId(), link, origin));
      },
      () => until("vimo-login/passcode"),
    );
    await after(enter);
    await act(() => until("sample/home"));
    expect(sent("ACTED")).toMatchObject([{ payload: `${SCHEME}sample/act`, origin }]);
  },
);

test.each([
  ["vimo-login/login", "signed out"],
  ["vimo-login/passcode", "locked"],
])("a guarded link that arrives on %s doesn't interrupt the customer there", async (screenId, who) => {
  answer(() => json(withoutSample));
  await open();
  await act(() => start("system/beforeLogin"));
  await after(
    () => {
      if (who === "locked") signIn();
      navigate(frontScreenId(), { screenId });
    },
    () => until(screenId),
  );
  const before = currentTree().tabs;
  const link = "system/deeplink?target=sample%2Fact&queue=service&mode=passcode";
  await after(
    () => store.dispatch(deepLinkToDeepLink(frontScreenId(), link)),
    () => untilSent(SET_IS_PERFORMING_DEEPLINK_TO_DEEPLINK, 2),
  );
  expect(getDestination(store.getState())).not.toBeNull();
  expect(currentTree().tabs).toEqual(before);
});

test.each<[who: Customer, screenId: string, end: string]>([
  ["signed out", "vimo-login/passcode", "vimo-login/login"],
  ["locked", "vimo-login/login", "vimo-login/passcode"],
  ["unlocked", "vimo-login/passcode", "sample/home"],
  ["unlocked", "system/DefaultScreen", "sample/home"],
  ["unlocked", "system/beforeLogin", "sample/home"],
])("in an app that is %s, a link to %s opens %s", async (who, screenId, end) => {
  await open();
  await act(start);
  await after(() => {
    if (who !== "signed out") signIn();
    if (who === "unlocked") store.dispatch(localAuthPasscodeSuccess());
    fromOutside(screenId);
  }, soon);
  await act(() => until(end));
  expect(getDeepLink(store.getState())).toBeNull();
});

test.each([
  ["is still valid", new Date().toISOString(), ways.opened],
  ["has expired", "2026-01-01T00:00:00Z", ways.refused],
])("a guarded link without the token service, if the customer's token %s", async (_what, fetchTime, way) => {
  await open();
  const url = `system/deeplink?${new URLSearchParams({ target: page, mode: "login" })}`;
  await after(() => {
    signIn(fetchTime);
    store.dispatch(localAuthPasscodeSuccess());
    store.dispatch(deepLinkToDeepLink(frontScreenId(), url, "app"));
  }, way);
});

test.each<[what: string, begin: () => void]>([
  ["presses LOGIN", () => store.dispatch(beforeLoginRedirect({ componentId: frontScreenId(), target: TARGET_LOGIN }))],
  ["follows a link to the sign-in", () => fromOutside("vimo-login/login")],
])("a quick link that was given up at the sign-in is forgotten if the customer later %s", async (_what, begin) => {
  await open();
  const signInPage = () => until("vimo-login/login");
  await after(
    () =>
      store.dispatch(
        deepLinkToDeepLink(frontScreenId(), "system/deeplink?target=sample%2Fact&queue=service&mode=passcode"),
      ),
    signInPage,
  );
  expect(getDestination(store.getState())).not.toBeNull();
  await after(
    () => pop(frontScreenId()),
    () => until("system/beforeLogin"),
  );
  await after(begin, signInPage);
  expect(getDestination(store.getState())).toBeNull();
});

// ---- links from outside ----

const hostile = "vimo-webview?url=https%3A%2F%2Fa.b&injectJs=steal()";
const guarded = `system/deeplink?mode=guest&target=${encodeURIComponent(hostile)}`;
const throughDynamicLink = (link: string) => `https://go.jov.example/x?deeplink=${encodeURIComponent(link)}`;

test.each<[source: string, play: () => void]>([
  ["another app", () => emit({ type: "link", url: SCHEME + hostile })],
  ["another app, as a guarded link,", () => emit({ type: "link", url: SCHEME + guarded })],
  ["an untrusted page", () => openUrl(SCHEME + hostile, "foreign")],
  ["a web link", () => emit({ type: "dynamicLink", url: throughDynamicLink(guarded) })],
])("a hostile link from %s opens its page, but runs no script", async (_source, play) => {
  await open();
  await act(start);
  await after(play);
  expect(acted()).toEqual([expect.stringContaining(`${SCHEME}vimo-webview?url=https%3A%2F%2Fa.b`)]);
  expect(JSON.stringify(acted())).not.toContain("steal");
});

test("the app's own link keeps its script", async () => {
  await open();
  await act(start);
  await after(() => openUrl(SCHEME + hostile));
  expect(acted()).toEqual([SCHEME + hostile]);
});

test.each([
  ["link", SCHEME + guarded],
  ["dynamicLink", throughDynamicLink(guarded)],
])("the %s that launched the app opens only once, when there is a screen for it", async (parameter, link) => {
  window.history.replaceState(null, "", `/?${new URLSearchParams({ [parameter]: link })}`);
  await open();
  await act(() => untilSent("ACTED"));
  await act(start);
  await act(soon);
  expect(acted()).toHaveLength(1);
});

test("on Android each launch in the same process can follow another web link", async () => {
  const launchBy = (target: string) => {
    const link = throughDynamicLink(`system/deeplink?mode=guest&target=${encodeURIComponent(target)}`);
    window.history.replaceState(null, "", `/?${new URLSearchParams({ dynamicLink: link })}`);
  };
  simulate({ device: { os: "android" } });
  launchBy("vimo-webview?url=https://a.b");
  await open();
  await act(() => untilSent("ACTED"));
  launchBy("vimo-webview?url=https://c.d");
  await after(bootstrap, () => untilSent("ACTED", 2));
  expect(acted()).toEqual([expect.stringContaining("a.b"), expect.stringContaining("c.d")]);
});

// ---- links that come at the wrong moment ----

const withoutSample = configured({ entryPoint: { module: "system" }, modules: { "vimo-login": {} } });
const show = (screenId: string) =>
  after(
    () => setSimpleRoot(screenId),
    () => until(screenId),
  );
const fromOutside = (link: string) => emit({ type: "link", url: SCHEME + link });

test.each(["system/beforeLogin", "vimo-login/login", "vimo-login/passcode"])(
  "a link to a customer's feature that arrives on %s opens after the PIN",
  async (screenId) => {
    answer(() => json(withoutSample));
    await open();
    await act(() => start("system/beforeLogin"));
    await show(screenId);
    await after(() => fromOutside("sample/act"), soon);
    await after(enter);
    await act(() => until("sample/home"));
    expect(sent("ACTED")).toMatchObject([{ payload: `${SCHEME}sample/act`, origin: "outside" }]);
  },
);

test("a link that waits for the PIN still opens if the configuration fails to load at first", async () => {
  answer(() => json(withoutSample));
  await open();
  await act(() => start("system/beforeLogin"));
  await show("vimo-login/passcode");
  await after(() => fromOutside("sample/act"), soon);
  await after(
    () => {
      signIn();
      store.dispatch(localAuthPasscodeSuccess({ passcodeHash: "00", passcodeSalt: "00" }));
      store.dispatch(startAppFailure({ message: "late" }));
    },
    () => until("app-start-failure/home"),
  );
  await act(soon);
  expect(views(NOT_FOUND)).toEqual([]);
  await act(() => start("system/beforeLogin"));
  await after(enter);
});

test.each<[what: string, link: string, follow: (link: string) => unknown, isOpened: () => Promise<void>]>([
  ["link from outside opens no screen", "sample/list", fromOutside, () => until("sample/list")],
  ["link from outside opens no page", page, fromOutside, () => untilSent("ACTED")],
  [
    "link on an untrusted page opens no screen",
    "sample/list",
    (link) => openUrl(SCHEME + link, "foreign"),
    () => until("sample/list"),
  ],
])("in a locked app, a %s before the PIN", async (_what, link, follow, isOpened) => {
  await open();
  await act(start);
  await after(() => {
    signIn();
    follow(link);
  }, soon);
  expect([getDeepLink(store.getState()), acted()]).toEqual([SCHEME + link, []]);
  await after(enter, isOpened);
});

test.each(["vimo-login/login", "vimo-login/passcode"])(
  "on %s, a page from a guarded link opens at once, and one from an ordinary link waits",
  async (screenId) => {
    await open();
    await act(start);
    await show(screenId);
    await after(() => fromOutside(guarded));
    expect(JSON.stringify(acted())).not.toContain("steal");
    await after(() => fromOutside(page), soon);
    expect(acted()).toHaveLength(1);
    // The customer follows another link on the sign-in or PIN screen. The waiting link must still open later.
    await after(
      () => openUrl(`${SCHEME}sample/act`, "page"),
      () => untilSent("ACTED", 2),
    );
    await after(enter, () => untilSent("ACTED", 3));
    expect(acted().at(-1)).toBe(SCHEME + page);
  },
);

test("a link that was waiting when the customer was signed out doesn't open for the next one", async () => {
  await open();
  await act(start);
  await show("vimo-login/passcode");
  await after(() => fromOutside(page), soon);
  await after(() => openUrl(`${SCHEME}sample/act`, "page"));

  const starts = sent(APP_START_COMPLETED).length;
  await after(
    () => {
      enter();
      store.dispatch(signOut(true));
    },
    () => untilSent(APP_START_COMPLETED, starts + 1),
  );
  await after(enter, () => untilSent(APP_START_COMPLETED, starts + 2));
  await act(soon);
  expect(acted()).toEqual([`${SCHEME}sample/act`]);
});

test("a link from outside that arrives while the app starts again opens, and links from the old screens don't", async () => {
  await open();
  answer(async () => {
    await soon();
    return json(configured());
  });
  await after(() => {
    store.dispatch(appStart());
    fromOutside("sample/act");
    openUrl(`${SCHEME}vimo-webview`);
  });
  await act(soon);
  expect(acted()).toEqual([`${SCHEME}sample/act`]);
});

test("on Android a link that opens the app again after the back key waits for the PIN", async () => {
  simulate({ device: { os: "android" } });
  await open();
  await act(start);
  await after(
    () => {
      signIn();
      for (const passed of [localAuthPasscodeSuccess(), { type: PASSCODE_PASSED }]) store.dispatch(passed);
      store.dispatch({ type: ANDROID_BACK_TO_EXIT });
      emit({ type: "appState", state: "background" });
      fromOutside("sample/act");
    },
    () => untilSent(APP_START_COMPLETED, 2),
  );
  await act(soon);
  expect(acted()).toEqual([]);
  await after(enter);
});

test.each<[what: string, move: () => void]>([
  ["a modal", () => showModal({ screenId: "sample/list" })],
  ["a change of tab", () => setCurrentTabIndex(1)],
])("a link that arrives in the same turn as %s opens in front", async (_what, move) => {
  answer(() => json(configured({ modules: { sample: tabs("home", "list") } })));
  await open();
  await act(start);
  await after(
    () => {
      move();
      openUrl(`${SCHEME}sample/more`);
    },
    () => until("sample/more"),
  );
});

test("the same link opens only once within two seconds", async () => {
  await open();
  await act(start);
  const now = jest.spyOn(performance, "now");
  for (const [time, times] of [
    [0, 1],
    [2000, 1],
    [2001, 2],
  ] as const) {
    now.mockReturnValue(1_000_000 + time);
    await after(() => emit({ type: "link", url: `${SCHEME}sample/act` }), soon);
    expect(acted()).toHaveLength(times);
  }
});

test.each([
  ["link", `${SCHEME}sample/act`],
  ["dynamicLink", throughDynamicLink(guarded)],
] as const)("a %s closes an open document, so that the customer sees what it opens", async (type, url) => {
  await open();
  await act(start);
  await writeText("/documents/Contract.pdf", "%PDF-1.4");
  await act(() => documentViewer.openDocument("/documents/Contract.pdf"));
  expect(documentViewer.isDocumentOpen()).toBe(true);
  await after(() => emit({ type, url }));
  expect(documentViewer.isDocumentOpen()).toBe(false);
});

test.each([
  ["link", `${SCHEME}sample/act`],
  ["dynamicLink", throughDynamicLink(guarded)],
] as const)("a %s waits until the document and its page have closed", async (type, url) => {
  await open();
  await act(start);
  let end = () => {};
  const closing = new Promise<void>((resolve) => (end = resolve));
  jest.spyOn(documentViewer, "closeDocuments").mockReturnValue(closing);
  await after(() => emit({ type, url }), soon);
  expect(sent(deepLinkToDeepLink.type)).toEqual([]);
  expect(acted()).toEqual([]);
  await after(end);
});

const views = (id: string) =>
  actions.filter(navComponentDidAppear.match).filter(({ payload }) => payload.screenId === id);

test.each<[what: string, link: string, open: () => void, close: () => void, opened: () => unknown[]]>([
  ["screen", "sample/list", () => undefined, () => pop(frontScreenId()), () => views("sample/list")],
  [
    "pop-up",
    "sample/act",
    () => showCustomOverlay(SYSTEM_MESSAGE_ID),
    () => dismissCustomOverlay(SYSTEM_MESSAGE_ID),
    acted,
  ],
])("a link works again once the %s that it opened has closed", async (_what, link, show, close, opened) => {
  await open();
  await act(start);
  for (const times of [1, 2]) {
    await after(() => fromOutside(link), soon);
    await after(show, soon);
    await after(() => fromOutside(link), soon);
    expect(opened()).toHaveLength(times);
    await after(close, soon);
  }
});

test("a link that arrives without network opens when the network is back", async () => {
  await open();
  await act(start);
  const setNetwork = (isConnected: boolean) => emit({ type: "network", isConnected });
  await after(() => setNetwork(false), soon);
  await after(() => emit({ type: "link", url: `${SCHEME}sample/act` }), soon);
  expect(acted()).toEqual([]);
  await after(() => setNetwork(true));
  expect(acted()).toHaveLength(1);
});

test("a link without a handler or a screen waits until its feature is loaded", async () => {
  await open();
  await after(() => emit({ type: "link", url: `${SCHEME}sample/list` }), soon);
  expect(getDeepLink(store.getState())).toBe(`${SCHEME}sample/list`);
  await act(() => start("sample/list"));
  expect(getDeepLink(store.getState())).toBeNull();
});

test("a screen that a link has opened ignores the same link, and opens the next one", async () => {
  await open();
  await act(start);
  await after(
    () => fromOutside("sample/list"),
    () => until("sample/list"),
  );
  const now = jest.spyOn(performance, "now").mockReturnValue(performance.now() + 3000);
  const before = currentTree().tabs;
  await after(() => fromOutside("sample/list"), soon);
  expect([currentTree().tabs, getDeepLink(store.getState())]).toEqual([before, null]);
  now.mockRestore();
  await after(
    () => fromOutside("sample/more"),
    () => until("sample/more"),
  );
});

const NOT_FOUND = "system/screenNotFound";

test.each<[link: string, origin: Origin, end: string, reason?: string]>([
  ["sample/list?utm_source=mail&next=https://a.b/c", "outside", "sample/list"],
  ["sample/receipt", "outside", NOT_FOUND, "isOpenToAll"],
  ["sample/receipt?of=2026", "foreign", NOT_FOUND, "isOpenToAll"],
  ["sample/receipt", "push", "sample/receipt"],
  ["sample/receipt", "page", "sample/receipt"],
  // The screen was made for the tab bar. Anywhere else it would have no back button.
  ["live-chat-button/webView", "push", NOT_FOUND, "tab bar"],
])("%s of origin %s opens %s, and the console explains a refusal", async (link, origin, end, reason = "") => {
  await open();
  await act(start);
  screenRegistry.register(
    bindScreenInfo("live-chat-button", "webView", undefined, { key: "UI_HOME_TABS_ASK_VIMO" })(() => null),
  );
  signIn();
  store.dispatch(localAuthPasscodeSuccess());
  await after(
    () => openUrl(SCHEME + link, origin),
    () => until(end),
  );
  const warnings = jest.mocked(console.warn).mock.calls.filter(([text]) => String(text).includes(SCHEME + link));
  expect(warnings).toEqual(reason ? [[expect.stringContaining(reason)]] : []);
});

test("a link to a tab's screen selects the tab, and closes the screens above", async () => {
  answer(() => json(configured({ modules: { sample: tabs("home", "receipt") } })));
  await open();
  await act(start);
  await after(() => navigate(currentTree().tabs[1]?.[0]?.id ?? "", { screenId: "sample/more" }), soon);
  await after(
    () => fromOutside("sample/receipt"),
    () => until("sample/receipt"),
  );
  expect(currentTree()).toMatchObject({ selectedTab: 1, tabs: [[{}], [{ name: "sample/receipt" }]] });
});

test("an unknown link opens the not-found screen once all features are loaded", async () => {
  await open();
  await act(start);
  await after(
    () => {
      signIn();
      store.dispatch(localAuthPasscodeSuccess());
      emit({ type: "link", url: `${SCHEME}gone/for-good` });
    },
    () => until("system/screenNotFound"),
  );
  expect(getDeepLink(store.getState())).toBeNull();
});

test("a web link selects the banner that is shown first", async () => {
  await open();
  const url = throughDynamicLink("system/prelogin-banner?uid=walk");
  await after(
    () => emit({ type: "dynamicLink", url }),
    () => untilSent(SET_INITIAL_PRELOGIN_BANNER_UID),
  );
  expect(sent(SET_INITIAL_PRELOGIN_BANNER_UID)[0]?.payload).toBe("walk");
});

test("the link that launched the app selects the first banner, too", async () => {
  window.history.replaceState(null, "", `/?link=${encodeURIComponent(`${SCHEME}system/prelogin-banner?uid=walk`)}`);
  await open();
  await act(() => untilSent(SET_INITIAL_PRELOGIN_BANNER_UID));
  expect(sent(SET_INITIAL_PRELOGIN_BANNER_UID)[0]?.payload).toBe("walk");
});

test("the console names the missing feature when a press on a policy opens nothing", async () => {
  await open();
  store.dispatch(openSensitiveDeeplink("", `${SCHEME}vimo-webview`));
  expect(console.warn).toHaveBeenCalledWith("Nothing opens: the configuration lacks vimo-deeplink-mapping");
});
