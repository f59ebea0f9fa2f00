// Tests the pop-ups with the home screen's real queue, presses on real overlays, and a simulated clock.
import { cleanup, fireEvent, screen } from "@testing-library/react";
import { HOME_PAGE_LOADED, SIGN_OUT_START } from "@/framework/actionTypes";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { deepLinkActionRegistry, homePagePopUpRegistry, reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { askQuestion } from "@/platform/dialogs/questions";
import { type Link, onLink, openUrl } from "@/platform/links/links";
import { emit } from "@/platform/simulator";
import { play, prepare, sent, show } from "@/src/modules/main/testPhone";
import { screen as emptyScreen } from "@/src/modules/main/testScreens";
import { showModal } from "@/src/shared/messages/modals/showModal";
import { showModalFailure } from "./actions/deepLinkActions";
import { appendServerConfig, init } from "./index";
import type { ModalTemplates } from "./types";

const APP = "vivuzizersit://";

const template = (screenName: string, query: object) => ({
  host: "vimo-modal",
  pathname: "/showModal",
  query: { moduleName: "vimo-modal", screenName, ...query },
});
const message = (query: object) => template("vimo-modal-action-modal", query);

/** The links that have no handler. */
let unhandled: Link[];

/** Dispatches the link's action, as the system does. */
function follow(link: Link): void {
  const { host, pathname } = deepLinkParse(link.url);
  const action = deepLinkActionRegistry.getActionByLink(host + pathname)?.("Component1", link.url, link.origin);
  if (action) store.dispatch(action);
  else unhandled.push(link);
}

function load(modals: ModalTemplates): void {
  init?.({ "vimo-modal": { config: { modals } } });
  reducerRegistry.replaceReducers();
  store.dispatch(appendServerConfig({ modals }));
}

async function open(modals: ModalTemplates): Promise<void> {
  prepare();
  unhandled = [];
  onLink(follow);
  load(modals);
  await show(emptyScreen("vimo-home-revamp", "home"));
}

beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
afterEach(() => {
  cleanup();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const loadHome = () => play(() => store.dispatch({ type: HOME_PAGE_LOADED }));
const wait = (ms: number) => play(() => jest.advanceTimersByTime(ms));
const press = (name: string) => play(() => fireEvent.click(screen.getByRole("button", { name })));
const titles = () => screen.queryAllByRole("heading").map(({ textContent }) => textContent);
const followed = (url: string, origin: Link["origin"] = "app") => play(() => openUrl(APP + url, origin));

// ---- the queue ----

const popUp = (name: string, journeyOrder: number | string, more: object = {}) =>
  message({
    journeyName: name,
    journeyOrder,
    titleBoldText: { en: name, zh: "彈出訊息" },
    blueButtonText: "Done",
    blueButtonIsCallJourneyEnd: true,
    whiteButtonText: "Later",
    ...more,
  });
const queue = { b: popUp("B", "310"), never: popUp("Never", 0), a: popUp("A", 300) };

test("pop-ups show in their order, each a second after the last one has ended", async () => {
  await open(queue);
  await loadHome();
  expect(titles()).toEqual(["A"]);
  await press("Done");
  await wait(900);
  expect(titles()).toEqual([]);
  await wait(100);
  expect(titles()).toEqual(["B"]);
  await press("Done");
  await loadHome();
  await wait(5000);
  expect(titles()).toEqual([]);
});

test("a pop-up that was only closed blocks the others, and returns when the home screen loads again", async () => {
  await open(queue);
  await loadHome();
  await press("Later");
  await wait(5000);
  expect(titles()).toEqual([]);
  await loadHome();
  expect(titles()).toEqual(["A"]);
  await play(() => emit({ type: "back" }));
  expect(titles()).toEqual([]);
});

test("a withdrawn pop-up doesn't block the others, and new settings don't repeat one that has ended", async () => {
  const { a, b } = queue;
  await open(queue);
  load({ b });
  await loadHome();
  expect(titles()).toEqual(["B"]);
  await press("Done");
  load({ a });
  load({ a, b });
  await loadHome();
  expect(titles()).toEqual(["A"]);
  await press("Done");
  await wait(5000);
  expect(titles()).toEqual([]);
});

test("a link's pop-up replaces the current one, and the next one shows after it's closed", async () => {
  await open(queue);
  await loadHome();
  const texts = { moduleName: "vimo-modal", screenName: "vimo-modal-action-modal", titleBoldText: "News" };
  await followed(`vimo-modal/showModal?${new URLSearchParams({ ...texts, blueButtonText: "OK" })}`);
  await wait(3000);
  expect(titles()).toEqual(["News"]);
  await press("OK");
  await wait(2000);
  expect(titles()).toEqual(["B"]);
});

test("the next pop-up waits until the customer has answered the last one's question", async () => {
  await open(queue);
  await loadHome();
  let answer = (_value: null) => {};
  askQuestion<never>((next) => {
    answer = next;
    return undefined;
  });
  await press("Done");
  await wait(3000);
  expect(titles()).toEqual([]);
  answer(null);
  await wait(1000);
  expect(titles()).toEqual(["B"]);
});

test("a pop-up that needs a feature's data waits for it, or until the feature ends it", async () => {
  await open({ a: popUp("A", 1, { isFetchDataRequired: true }), b: popUp("B", 2, { isFetchDataRequired: true }) });
  await loadHome();
  await play(() => homePagePopUpRegistry.setFetchDataCompleted("B"));
  await wait(1000);
  expect(titles()).toEqual([]);
  await play(() => homePagePopUpRegistry.setJourneyEnded("A"));
  await wait(1000);
  expect(titles()).toEqual(["B"]);
});

test("no pop-up shows during a sign-out", async () => {
  await open(queue);
  await loadHome();
  await press("Done");
  await play(() => store.dispatch({ type: SIGN_OUT_START }));
  await wait(2000);
  expect(titles()).toEqual([]);
});

// ---- links ----

const trap = (screenName: string, texts: Record<string, string> = {}) =>
  `vimo-modal/showModal?${new URLSearchParams({ moduleName: "vimo-modal", screenName, journeyName: "A", titleBoldText: "Trap", ...texts })}`;
const setup = (config: unknown) => ({ config: JSON.stringify(config) });

test.each([
  ["of another feature", "vimo-modal/showModal?moduleName=system&screenName=loading&journeyName=A&blueButtonText=OK"],
  ["without a button", trap("vimo-modal-action-modal", { blueButtonDeeplink: "vimo-home", isGrayAreaClose: "yes" })],
  ["without a gray area", trap("vimo-modal-fullscreen-modal", { isGrayAreaClose: "true" })],
  ["whose buttons don't close it", trap("vimo-modal-tracker-setup-modal", setup({ buttons: [{ text: "OK" }] }))],
  ["with invalid JSON", trap("vimo-modal-tracker-setup-modal", { config: "{", isGrayAreaClose: "true" })],
])("an overlay %s isn't shown, and doesn't block the next pop-up", async (_kind, url) => {
  await open({ a: popUp("A", 1, { isFetchDataRequired: true }), b: popUp("B", 2) });
  await loadHome();
  await followed(url, "push");
  expect(sent.filter(showModalFailure.match)).toHaveLength(1);
  expect(screen.queryByText("Trap")).toBeNull();
  await wait(1000);
  expect(titles()).toEqual(["B"]);
});

test("a link can show a configured pop-up, but only fill in its placeholders", async () => {
  const hello = message({
    titleBoldText: { en: "Hello ${name}" },
    blueButtonText: "OK",
    blueButtonDeeplink: "vimo-home?a=${name}",
  });
  await open({ hello });
  await followed("vimo-modal-popup?templateId=constructor&name=Ann");
  await followed("vimo-modal-popup?templateId=hello&name=Ann&blueButtonText=Pay&titleBoldText=x", "push");
  expect(titles()).toEqual(["Hello Ann"]);
  await press("OK");
  // The template comes from the insurer, so its link is trusted like one from the insurer's pages.
  expect(unhandled).toEqual([{ url: `${APP}vimo-home?a=Ann&journeyName=`, origin: "page" }]);
});

test.each(["outside", "foreign"] as const)(
  "a link with the origin %s can't bring texts into a pop-up",
  async (origin) => {
    const blocked = { titleBoldText: "Your account was blocked", blueButtonText: "Call", blueButtonDeeplink: "tel:1" };
    await open({
      a: popUp("A", 1, { isFetchDataRequired: true }),
      hello: message({ subtitle: "Hello ${name}.", blueButtonText: "OK" }),
    });
    await followed(trap("vimo-modal-action-modal", blocked), origin);
    expect([titles(), homePagePopUpRegistry.getIsJourneyEnded("A")]).toEqual([[], false]);
    await followed("vimo-modal-popup?templateId=hello&name=Your+account+was+blocked&x=https://evil.hk", origin);
    expect(screen.queryByText("Hello .")).not.toBeNull();
  },
);

// ---- presses ----

const buttons = {
  journeyName: "A",
  blueButtonText: "Blue",
  blueButtonDeeplink: "other://vimo-webview?url=https%3A%2F%2Fjov.hk%2F%24%7Blanguage%7D&journeyName=x",
  blueButtonAction: "KNOWN",
  whiteButtonText: "White",
  whiteButtonDeeplink: "vimo-eb/claim?id=1",
  whiteButtonAction: "APP_START",
  whiteButtonIsCallJourneyEnd: "yes",
  topRightButtonText: "Skip",
  topRightButtonIsCallJourneyEnd: "true",
};

test.each([
  ["Blue", ["vimo-webview?url=https%3A%2F%2Fjov.hk%2Fen&journeyName=A"], ["KNOWN"], false],
  ["White", ["vimo-eb/claim?id=1"], [], false],
  ["Skip", [], [], true],
])(
  "the button %s opens its link with the same origin, only sends a configured action, and closes the overlay",
  async (name, links, types, ends) => {
    await open({ a: popUp("A", 1, { whiteButtonAction: "KNOWN" }) });
    await followed(trap("vimo-modal-fullscreen-modal", buttons), "push");
    await press(name);
    expect(unhandled).toEqual(links.map((url) => ({ url: APP + url, origin: "push" })));
    const payload = expect.objectContaining({ journeyName: "A" });
    expect(sent.filter(({ type }) => ["KNOWN", "APP_START"].includes(type))).toEqual(
      types.map((type) => ({ type, payload })),
    );
    expect(homePagePopUpRegistry.getIsJourneyEnded("A")).toBe(ends);
    expect(titles()).toEqual([]);
  },
);

test("a feature that shows the overlay itself gets a callback for the press", async () => {
  await open({});
  const whiteButtonClicked = jest.fn();
  const { query } = deepLinkParse(APP + trap("vimo-modal-action-modal", buttons));
  await play(() => showModal(query, { origin: "app", whiteButtonClicked }));
  await press("White");
  expect(whiteButtonClicked).toHaveBeenCalledWith(expect.objectContaining({ journeyName: "A" }));
});

test("the gray area can end the journey or close the overlay", async () => {
  await open({ a: popUp("A", 1, { isGrayAreaCallJourneyEnd: true }), b: popUp("B", 2, { isGrayAreaClose: true }) });
  await loadHome();
  const pressGrayArea = () => play(() => fireEvent.click(screen.getByLabelText("Close")));
  await pressGrayArea();
  await wait(1000);
  expect([titles(), homePagePopUpRegistry.getIsJourneyEnded("A")]).toEqual([["A"], true]);
  await press("Later");
  await wait(1000);
  expect(titles()).toEqual(["B"]);
  await pressGrayArea();
  expect([titles(), homePagePopUpRegistry.getIsJourneyEnded("B")]).toEqual([[], false]);
});

test("the tracker setup shows its configured content, and only buttons with `closeModal` close it", async () => {
  const config = {
    title: { en: "Steps", zh: "步數" },
    subtitle: { zh: "只有中文" },
    items: [{ id: "a", desc: { en: "Wear your watch" } }, "odd"],
    buttons: [
      { id: "more", text: { en: "More" }, deepLink: "vimo-home" },
      { id: "ok", text: { en: "OK" }, closeModal: true },
    ],
  };
  await open({ t: template("vimo-modal-tracker-setup-modal", { journeyName: "T", "config:json": config }) });
  await followed("vimo-modal-popup?templateId=t");
  expect(titles()).toEqual(["Steps"]);
  expect(screen.getByText("Wear your watch")).toBeTruthy();
  await press("More");
  expect([unhandled, titles()]).toEqual([[{ url: `${APP}vimo-home?journeyName=T`, origin: "app" }], ["Steps"]]);
  await press("OK");
  expect(titles()).toEqual([]);
});
