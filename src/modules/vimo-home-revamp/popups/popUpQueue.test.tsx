// Tests which pop-ups show over the home screen, and in which order, if the customer answers each of them.
import { act, cleanup, fireEvent, screen } from "@testing-library/react";
import { useState } from "react";
import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import {
  dismissCustomOverlay,
  registerCustomOverlayWithRedux,
  setCurrentTabIndex,
  setRoot,
  showCustomOverlay,
} from "@/framework/navigation/navigationService";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { homePagePopUpRegistry, reducerRegistry, screenRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { setRequestNotificationPermissionTimestamp } from "@/framework/system/appActions";
import { DEEPLINK_TO_DEEPLINK } from "@/framework/system/deepLinkActions";
import { emit, simulate } from "@/platform/simulator";
import { type Service, simulateServices } from "@/scripts/simulateServices";
import { GLOBAL_LOADING_OVERLAY_ID } from "@/src/modules/main/definition";
import { prepare, sent, show } from "@/src/modules/main/testPhone";
import { moduleList } from "@/src/modules/moduleList";
import { appendServerConfig as appendIntroConfig } from "@/src/modules/vimo-intro/definition";
import { setRequestBiometricPermissionTimestamp } from "@/src/shared/identity/actions/authActions";
import { getActiveOverlayName } from "@/src/shared/messages/homePopUps";
import { OVERLAY_BANNER_NAME, TUTORIAL_OVERLAY_NAME } from "@/src/shared/messages/journeyNames";
import { HOME_SCREEN_ID } from "@/src/utils/homeScreenId";
import { ScreenCovered } from "@/src/utils/useStatusBar";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { appendServerConfig, init } from "../index";
import { useHomePageInit } from "../screens/useHomePageInit";
import { useRequestPermissions } from "../useRequestPermissions";
import { TutorialModal } from "./TutorialModal";
import { getReadStateId } from "./tutorialCards";

/**
 * Defined outside the component, so each render passes the same array to `useRequestPermissions`.
 */
const permissions = ["pushNotification", "biometric"] as const;

/** The home screen with its pop-ups, but without content. */
const home = bindScreenInfo(
  "vimo-home-revamp",
  "home",
)(({ componentId }: { componentId: string }) => {
  // Both hooks must run in the component that renders `TutorialModal`, because the tests follow
  // the whole queue: permission prompts, intro, tutorial, banner.
  useHomePageInit(componentId);
  useRequestPermissions(permissions, HOME_SCREEN_ID);
  return <TutorialModal componentId={componentId} />;
});
/** Replaces a page that asks for a permission. */
const prompt = (name: string, title: string, postpone: (time: string) => { type: string }) =>
  bindScreenInfo(
    "system",
    name,
  )(() => (
    <>
      <JovText>{title}</JovText>
      <JovText onPress={() => store.dispatch(postpone(new Date().toISOString()))}>Remind me later</JovText>
    </>
  ));
/**
 * Their button stores the current time as the moment of postponing. These pages don't close
 * themselves, so the app has to react to that action.
 */
const prompts = [
  prompt("requestNotiPermissionScreen", "Notifications?", setRequestNotificationPermissionTimestamp),
  prompt("requestBioAuthPermissionScreen", "Face ID?", setRequestBiometricPermissionTimestamp),
];
/**
 * Renders nothing, so `inView` can't find a pop-up's text on this tab by mistake.
 */
const otherTab = bindScreenInfo("sample", "tab")(() => null);

/** A text of each pop-up, and the button that the customer presses. */
const popUps = {
  notifications: ["Notifications?", "Remind me later"],
  biometrics: ["Face ID?", "Remind me later"],
  intro: ["Welcome", "Skip"],
  tutorial: ["Red dots", "Take a look"],
  banner: ["Ten years together", "Close"],
} as const;
type PopUp = keyof typeof popUps;

// ---- the back end ----

const CONTENT = "https://content.jov.example/api/v2";
/**
 * The read state as the back end holds it. Reads return it and saves replace it, so a test can set
 * it before `open` and later check what the app saved.
 */
let stored: { id: string; clickCount: number }[];
/**
 * The delay is in milliseconds and the status is that of reads. Saves ignore both. An empty object
 * means an immediate answer with status 200.
 */
let readState: { delay?: number; status?: number };
/**
 * The status applies to each answer of the content service, so a 500 makes the tutorial and the
 * banners fail together.
 */
let content: { tutorial: object[]; banner: object[]; status?: number };

/**
 * Values travel as URI-encoded JSON inside JSON, which is why a save is parsed twice with
 * `decodeURI` in between. Any method but GET counts as a save.
 */
const customerState: Service = async (_url, { method, body }) => {
  if (method !== "GET") {
    stored = JSON.parse(decodeURI(JSON.parse(body).insertCustomerStateRequest.custValue)).features;
    return new Response();
  }
  // The answer is put together before the wait, so a save during the delay doesn't change a read
  // that is already under way.
  const { delay = 0, status = 200 } = readState;
  const custValue = encodeURI(JSON.stringify({ features: stored }));
  await new Promise((resolve) => setTimeout(resolve, delay));
  return Response.json([{ custKey: "readState", custValue }], { status });
};

/**
 * Plays both steps of the content API: a URL without "search" gets the list of refs, and a search
 * gets the documents. Ids are positions in the list, so the second banner has the id "1".
 */
async function contentService(url: string): Promise<Response> {
  const { status, tutorial, banner } = content;
  const documents = url.includes("tutorial_card") ? tutorial : banner;
  const results = documents.map((data, index) => ({ id: `${index}`, uid: null, tags: [], data }));
  const body = url.includes("search") ? { results } : { refs: [{ ref: "master", isMasterRef: true }] };
  return new Response(JSON.stringify(body), { status });
}

/**
 * The delay of 1 is in seconds. It leaves a gap between the tutorial's turn and its appearance,
 * which `isTutorialDue` relies on.
 */
const tutorialDocument = { card_id: "dots", delay: 1, items: [{ title: "Red dots", button_label: "Take a look" }] };
/**
 * Needs the `image` record, since `toHomeBanner` throws without one. It has no button label or
 * link; `linkTo` adds those.
 */
const bannerDocument = { title: "Ten years together", image: { src: "" } };
const linkTo = (uid: string) => ({
  primary_button_label: "Read more",
  primary_button_link: { link: `https://www.jov.example/${uid}` },
});
const slide = { description: { en: [{ text: "Welcome" }] } };
/**
 * The count must be above 0, or `isSeen` treats the entry as unseen.
 */
const seen = (id: string) => ({ id, clickCount: 1 });

beforeEach(() => {
  // With `advanceTimers`, the fake clock also moves along with real time, so code that waits on a
  // timer outside `pass` doesn't hang.
  jest.useFakeTimers({ advanceTimers: true });
  // Some tests simulate failures, and the app logs them.
  jest.spyOn(console, "warn").mockImplementation();
  prepare();
  simulateServices((url, request) => (url.startsWith(CONTENT) ? contentService(url) : customerState(url, request)));
  init();
  moduleList.get("vimo-intro")?.load().init?.({});
  reducerRegistry.replaceReducers();
  const url = "https://www.jov.example/customer-state";
  store.dispatch(
    appendServerConfig({ custKey: "readState", setCustomerStateUrl: url, muleCustState: { getApi: url } }),
  );
  store.dispatch(appendIntroConfig({ slides: [slide], skip: "Skip", getStarted: "Start" }));
  simulate({
    buildSettings: { PRISMIC_API_URL: CONTENT },
    permissions: { notifications: "granted" },
    biometrics: { kind: "none" },
  });
  // By default the customer has seen the intro, and no permission is left to ask for, so the queue
  // starts with the tutorial. Tests that want the intro empty this list.
  stored = [seen("vimo-intro")];
  readState = {};
  content = { tutorial: [tutorialDocument], banner: [bannerDocument] };
});
// Unmounts first, while the fake timers are still installed, so that effects can clear the timers
// that they started.
afterEach(() => {
  cleanup();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * Takes the intro's screens from the registry, so the setup must have run the intro module's
 * `init` before this call.
 */
const open = () =>
  show(
    home,
    otherTab,
    ...prompts,
    ...[...screenRegistry.getScreensByModule("vimo-intro").values()].map(({ component }) => component),
  );

/**
 * The async variant lets promises settle between timers, which the fetches need, and `act` applies
 * the resulting React updates before the test goes on.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * Finds pop-ups by their first text and lists them in the order of the keys in `popUps`, not in
 * the order in which they opened. The keys therefore follow the order of the queue.
 */
const inView = () => (Object.keys(popUps) as PopUp[]).filter((name) => screen.queryByText(popUps[name][0]));

/**
 * Checks before it waits, so a condition that already holds takes no time. After that it checks
 * again every 100 ms.
 */
async function until(isMet: () => boolean): Promise<void> {
  for (let turn = 0; !isMet(); turn += 1) {
    if (turn > 100) throw new Error("The condition wasn't met within ten seconds");
    await pass(100);
  }
}

/**
 * Both permission prompts have the same button text, and the first may still be mounted under the
 * second, so the last match is the one to press. A button without visible text is found by its
 * accessible name.
 */
function press(name: PopUp): void {
  const label = popUps[name][1];
  fireEvent.click(screen.queryAllByText(label).at(-1) ?? screen.getByRole("button", { name: label }));
}

/** Answers all pop-ups that show within ten seconds. */
async function answerAll(answer = press): Promise<PopUp[]> {
  // Runs for the full 100 turns of 100 ms, even if nothing shows. That way an unexpected late
  // pop-up ends up in the result, and an empty result means ten quiet seconds.
  const answered: PopUp[] = [];
  for (let turn = 0; turn < 100; turn += 1) {
    await pass(100);
    // An earlier pop-up may still be in the tree below a newer one, so only the last one in queue
    // order gets an answer.
    for (const name of inView().slice(-1)) {
      // A pop-up can stay in view for some turns after its answer. Without this check it would be
      // pressed and counted again.
      if (answered.at(-1) === name) continue;
      answered.push(name);
      answer(name);
    }
  }
  return answered;
}

/**
 * Reverses the defaults of `beforeEach`, under which neither prompt has a reason to show.
 */
const askForPermissions = () => simulate({ permissions: { notifications: "denied" }, biometrics: { kind: "FaceID" } });

// Each `play` changes the simulated back end, phone or store after `beforeEach` and before the
// home screen opens.
test.each<[what: string, play: () => void, expected: PopUp[]]>([
  ["a new customer", askForPermissions, ["notifications", "biometrics", "tutorial", "banner"]],
  ["a customer who has answered the permission prompts", () => {}, ["tutorial", "banner"]],
  ["a customer who has seen the tutorial", () => stored.push(seen(getReadStateId("dots"))), ["banner"]],
  ["no tutorial", () => (content.tutorial = []), ["banner"]],
  ["no banners", () => (content.banner = []), ["tutorial"]],
  ["the content service is down", () => (content.status = 500), []],
  ["a banner has no picture", () => content.banner.push({}), ["tutorial"]],
  ["the read state can't be read", () => (readState.status = 500), ["tutorial", "banner"]],
  [
    "a customer who hasn't seen the intro",
    () => {
      stored = [];
      askForPermissions();
    },
    ["notifications", "biometrics", "intro", "tutorial", "banner"],
  ],
  [
    "the read state loads after the permission prompts",
    () => {
      // The intro depends on the read state, which arrives after three seconds here. That is well
      // within the ten that `answerAll` watches.
      stored = [];
      readState.delay = 3000;
    },
    ["intro", "tutorial", "banner"],
  ],
  [
    "the intro lacks a button",
    () => {
      // The label has no English text, while the slide has only English. The intro is then passed
      // over, and the queue must not stop at it.
      stored = [];
      store.dispatch(appendIntroConfig({ skip: { zh: "略過" } }));
    },
    ["tutorial", "banner"],
  ],
])("%s: the right pop-ups show one by one", async (_what, play, expected) => {
  play();
  await open();
  expect(await answerAll()).toEqual(expected);
});

/** Makes the tabs the root, as each start of the app does. */
const openTabs = () => act(() => setRoot(new Map([home, otherTab].map((tab) => [tab.screenId, tab]))));
/**
 * True as soon as the store names the tutorial as the active overlay, which is about a second
 * before the tutorial is visible.
 */
const isTutorialDue = () => getActiveOverlayName(store.getState()) === TUTORIAL_OVERLAY_NAME;

test.each([
  ["at once", () => true],
  ["just before the tutorial", isTutorialDue],
])("customers who open another tab %s get the pop-ups when they come back", async (_when, isTime) => {
  await open();
  await openTabs();
  await until(isTime);
  // Leaves the home tab for ten seconds, far longer than the tutorial's delay, so a timer that
  // kept running would show up in the empty list.
  await act(() => setCurrentTabIndex(1));
  expect(await answerAll()).toEqual([]);
  await act(() => setCurrentTabIndex(0));
  expect(await answerAll()).toEqual(["tutorial", "banner"]);
});

test("the pop-ups wait while a system page covers the home screen", async () => {
  let hideError = () => {};
  const Home = home;
  // Has the same module and name as `home`, so it takes its place as the home screen.
  const covered = bindScreenInfo(
    "vimo-home-revamp",
    "home",
  )((props: { componentId: string }) => {
    const [isCovered, setIsCovered] = useState(true);
    // Hands the state setter to the test, which can only call it once the screen has rendered.
    hideError = () => setIsCovered(false);
    return (
      <ScreenCovered value={isCovered}>
        <Home {...props} />
      </ScreenCovered>
    );
  });
  await show(covered, otherTab);
  expect(await answerAll()).toEqual([]);
  act(() => hideError());
  expect(await answerAll()).toEqual(["tutorial", "banner"]);
});

test("when the home screen loads again, the pop-ups start again, without seen tutorial cards", async () => {
  await open();
  await openTabs();
  await until(() => inView().includes("tutorial"));
  // The list starts with the intro's entry alone, so a second entry means that the card's mark has
  // reached the back end. Reloading sooner could bring the tutorial back.
  await until(() => stored.length > 1);
  await openTabs();
  expect(inView()).toEqual([]);
  expect(await answerAll()).toEqual(["banner"]);
});

test("all tutorial cards count as seen if a screen reader user closes the tutorial at the first one", async () => {
  simulate({ readingAids: { screenReader: true } });
  // A second document is needed because cards of one document share an id. This card isn't reached
  // before the press, so its mark must come from the button.
  content.tutorial.push({ card_id: "sheet", items: [{ title: "Pull up", button_label: "Take a look" }] });
  await open();
  await until(() => inView().includes("tutorial"));
  press("tutorial");
  await until(() => stored.some(({ id }) => id === getReadStateId("sheet")));
});

test("a pop-up still shows if its turn comes while the loading overlay is open", async () => {
  // Draws nothing, as the test only needs the overlay to count as open.
  registerCustomOverlayWithRedux(GLOBAL_LOADING_OVERLAY_ID, () => null);
  await open();
  await until(() => inView().includes("tutorial"));
  // Opens before the tutorial is answered, so the banner's turn comes while the overlay is still
  // there.
  act(() => showCustomOverlay(GLOBAL_LOADING_OVERLAY_ID));
  press("tutorial");
  await pass(1500);
  act(() => dismissCustomOverlay(GLOBAL_LOADING_OVERLAY_ID));
  expect(await answerAll()).toEqual(["banner"]);
});

test("Android: the back button skips the intro and closes the banner, but not the tutorial", async () => {
  stored = [];
  await open();
  // The tutorial ignores the back key, so it also needs its button. If the back key had closed it,
  // `press` would find no button and throw.
  const withBackKey = (name: PopUp) => {
    act(() => emit({ type: "back" }));
    if (name === "tutorial") press(name);
  };
  expect(await answerAll(withBackKey)).toEqual(["intro", "tutorial", "banner"]);
  expect(inView()).toEqual([]);
  // The intro and the tutorial leave an entry in the read state, in that order. The banner leaves
  // none.
  expect(stored.map(({ id }) => id)).toEqual(["vimo-intro", getReadStateId("dots")]);
});

test("banners change by themselves, and the button opens the link of the current one", async () => {
  content = { tutorial: [], banner: [bannerDocument, { ...bannerDocument, title: "Typhoons", ...linkTo("typhoons") }] };
  await open();
  await until(() => inView().includes("banner"));
  // Nobody presses anything in between, so the second banner can only appear because the banners
  // move on by themselves.
  await until(() => screen.queryByText("Typhoons") !== null);
  fireEvent.click(screen.getByText("Read more"));
  await pass(100);
  const opened = sent.filter(({ type }) => type === DEEPLINK_TO_DEEPLINK).map(({ payload }) => payload);
  expect(opened).toEqual([expect.objectContaining({ url: expect.stringContaining("typhoons"), origin: "app" })]);
  const events = sent.filter(({ type }) => type === GOOGLE_ANALYTICS_EVENTS).map(({ payload }) => payload);
  // One display event for each banner shown, then the click, which carries the title of the banner
  // in view at that moment.
  expect(events.map((event) => Object(event).eventAction)).toEqual([
    "display -  - Ten years together",
    "display -  - Typhoons",
    "click -  - Typhoons",
  ]);
  // Pop-ups after the banners wait until the home screen loads again.
  expect([inView(), homePagePopUpRegistry.getIsJourneyEnded(OVERLAY_BANNER_NAME)]).toEqual([[], false]);
});
