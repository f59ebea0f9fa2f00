// Tests the tutorials and the introduction, with the real pop-up feature.

import { cleanup, fireEvent, screen, waitFor } from "@testing-library/react";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { navigate } from "@/framework/navigation/navigationService";
import type { ScreenComponent } from "@/framework/navigation/screenInfo";
import { deepLinkActionRegistry, reducerRegistry, sagaRegistry, screenRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { windowSize } from "@/platform/device/os";
import { onLink } from "@/platform/links/links";
import { frontScreenId } from "@/platform/navigation/navigation";
import { emit, simulate } from "@/platform/simulator";
import { play, prepare, sent, show } from "@/src/modules/main/testPhone";
import { screen as emptyScreen } from "@/src/modules/main/testScreens";
import type { AktivoConfig, IntroModalConfig } from "@/src/shared/tracker/types";
import { moduleList } from "../moduleList";
import { showIntroModal } from "./actions/modalAction";
import { modalSaga } from "./sagas/modalSaga";
import * as screens from "./screens";

const tutorial = (name: string) => ({
  header: { en: `Connect ${name}` },
  readCustStateKey: `read-${name}`,
  steps: [{ heading: { en: "Wear it" } }, { heading: { en: "Sign in" }, content: { en: "On its page" } }],
});
const config: AktivoConfig = {
  trackerTutorialConfig: { skipBtn: "Skip", setupBtn: "Set up" },
  trackerTutorials: {
    Garmin: tutorial("Garmin"),
    Fitbit: { ...tutorial("Fitbit"), thirdPartyAlertEnabled: true },
    GoogleFitCloud: { trackerSyncPage: { ctaButtonTitle: { en: "Link account" } } },
  },
};
const thirdPartyConfirmation = {
  host: "vimo-modal",
  pathname: "/showModal",
  query: {
    moduleName: "vimo-modal",
    screenName: "vimo-modal-action-modal",
    subtitle: { en: "You're leaving" },
    blueButtonText: { en: "Go on" },
  },
};

/** Links that have no handler in these tests. */
let unhandledLinks: ReturnType<typeof deepLinkParse>[];

async function begin(modals = { thirdPartyConfirmation }): Promise<void> {
  prepare();
  unhandledLinks = [];
  onLink(({ url, origin }) => {
    const link = deepLinkParse(url);
    const action = deepLinkActionRegistry.getActionByLink(link.host + link.pathname)?.("Component1", url, origin);
    if (action) store.dispatch(action);
    else unhandledLinks.push(link);
  });
  const popUps = moduleList.get("vimo-modal")?.load();
  popUps?.init?.({});
  reducerRegistry.register("aktivo-onboarding", "config", () => config);
  sagaRegistry.register("aktivo-onboarding", "modal", modalSaga);
  reducerRegistry.replaceReducers();
  if (popUps?.appendServerConfig) store.dispatch(popUps.appendServerConfig({ modals }));
  for (const one of Object.values(screens)) screenRegistry.register(one);
  await show(emptyScreen("sample", "home"), ...Object.values(screens));
}

const open = (target: ScreenComponent) => play(() => navigate(frontScreenId(), target));
const press = (name: string) => play(() => fireEvent.click(screen.getByRole("button", { name })));
const types = () => sent.map(({ type }) => type.split("/").at(-1));
const has = (text: string) => screen.queryByText(text) !== null;

afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

test.each([
  ["Set up", true],
  ["Skip", false],
])("'%s' closes the tutorial before the source connects, and marks it as read: %s", async (button, isRead) => {
  await begin();
  await open(screens.trackerGarminTutorialScreen);
  expect([has("Connect Garmin"), screen.getAllByTestId("line")]).toEqual([true, [expect.anything()]]);
  sent.length = 0;
  await press(button);
  await waitFor(() => expect(types()).toContain("CONNECT_REQUEST"));
  expect(has("Wear it")).toBe(false);
  expect(sent.find(({ type }) => type.endsWith("CONNECT_REQUEST"))?.payload).toMatchObject({ device: "Garmin" });
  expect(sent.find(({ type }) => type.endsWith("UPDATE_READ_STATE_REQUEST"))?.payload).toEqual(
    isRead ? { newReadStateFeatures: [{ id: "read-Garmin", clickCount: 1 }] } : undefined,
  );
});

test("a watch connects only after the customer has agreed that the partner gets their data", async () => {
  await begin();
  await open(screens.trackerFitbitTutorialScreen);
  await press("Set up");
  await waitFor(() => expect(has("You're leaving")).toBe(true));
  expect([has("Wear it"), unhandledLinks, types().includes("CONNECT_REQUEST")]).toEqual([false, [], false]);
  await press("Go on");
  expect(unhandledLinks).toEqual([
    expect.objectContaining({
      host: "aktivo-onboarding",
      pathname: "/tracker/connect",
      query: expect.objectContaining({ device: "Fitbit" }),
    }),
  ]);
});

test("the tutorial stays open if the question about the partner isn't configured", async () => {
  await begin({} as never);
  await open(screens.trackerFitbitTutorialScreen);
  await press("Set up");
  expect(has("Wear it")).toBe(true);
});

test("the screen that offers the cloud link closes itself, and no other screen", async () => {
  await begin();
  reducerRegistry.register("aktivo-onboarding", "aktivo", () => ({ componentId: "settings-of-another-tab" }));
  reducerRegistry.replaceReducers();
  await open(screens.trackerGoogleFitSyncScreen);
  await press("Link account");
  expect(sent.find(({ type }) => type.endsWith("/CONNECT_REQUEST"))?.payload).toEqual({
    device: "GoogleFitCloud",
    trackerSetupScreenComponentId: frontScreenId(),
  });
});

// ---- the introduction ----

const introduce = (modalConfig: IntroModalConfig) => play(() => store.dispatch(showIntroModal({ modalConfig })));

const introduction = (count: number): IntroModalConfig => ({
  sections: Array.from({ length: count }, (_, index) => ({ title: { en: `Page ${index + 1}` } })),
  buttonTwoText: { en: "Read the terms" },
  buttonTwoDeeplink: { host: "sample", pathname: "/terms", query: { label: { en: "Terms" } } },
});

/** Scrolls to a page. Elements have no size in unit tests, so this sets one. */
function swipeTo(index: number): void {
  const { width } = windowSize();
  for (const element of document.querySelectorAll("div")) {
    Object.defineProperty(element, "scrollWidth", { value: 9 * width, configurable: true });
    Object.defineProperty(element, "clientWidth", { value: width, configurable: true });
    element.scrollLeft = index * width;
    fireEvent.scroll(element);
  }
}

test.each([
  [0, 0, false],
  [1, 0, true],
  [2, 0, false],
  [2, 1, true],
  [3, 1, true],
  [3, 2, false],
])("an introduction with %i pages shows the buttons on the page at index %i: %s", async (count, index, hasButtons) => {
  await begin();
  await introduce(introduction(count));
  expect(has("Close")).toBe(true);
  // The buttons are on the second page, or on the only one.
  if (index > 0) {
    swipeTo(1);
    await waitFor(() => expect(has("Read the terms")).toBe(true));
    swipeTo(index);
  }
  await waitFor(() => expect(has("Read the terms")).toBe(hasButtons));
});

test("screen reader users get the introduction's buttons and all its pages from the start", async () => {
  await begin();
  simulate({ readingAids: { screenReader: true } });
  await introduce(introduction(2));
  expect(screen.getByRole("button", { name: "Read the terms" })).toBeTruthy();
  expect(screen.getAllByRole("heading").map(({ textContent }) => textContent)).toEqual(["Page 1", "Page 2"]);
});

test.each<[string, () => unknown]>([
  ["Close", () => press("Close")],
  ["the back key", () => play(() => emit({ type: "back" }))],
])("%s closes the introduction and notifies the home screen", async (_what, leave) => {
  await begin();
  await introduce(introduction(1));
  await leave();
  expect(types()).toContain("CLOSED_JOV_GOAL_DISCLAIMER");
  await waitFor(() => expect(has("Page 1")).toBe(false));
});

test("the introduction's buttons open their links from the screen below it", async () => {
  await begin();
  const below = frontScreenId();
  const handler = jest.fn((..._args: unknown[]) => ({ type: "taken" }));
  deepLinkActionRegistry.register(null, "sample/terms", handler);
  await introduce(introduction(1));
  await waitFor(() => expect(frontScreenId()).not.toBe(below));
  await press("Read the terms");
  await waitFor(() => expect(types()).toContain("OPEN_SENSITIVE_DEEPLINK"), { timeout: 3000 });
  expect(sent.find(({ type }) => type.endsWith("OPEN_SENSITIVE_DEEPLINK"))?.payload).toMatchObject({
    componentId: below,
    url: expect.stringMatching(/^\w+:\/\/sample\/terms\?label=Terms$/),
  });
  expect(types()).not.toContain("CLOSED_JOV_GOAL_DISCLAIMER");
});
