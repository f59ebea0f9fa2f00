// Tests what the feature's links open.
import { waitFor } from "@testing-library/react";
import * as navigation from "@/framework/navigation/navigationService";
import { actionRegistry, deepLinkActionRegistry, reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { fetchPostLoginConfigSuccess } from "@/framework/system/stateActions";
import { navChangeComponentId } from "@/framework/system/systemActions";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import type { Origin } from "@/platform/links/links";
import { registerScreen, showModal } from "@/platform/navigation/navigation";
import { calls } from "@/platform/simulator";
import { prepare, sent } from "@/src/modules/main/testPhone";
import { getTabState } from "@/src/shared/offers/selectors";
import * as links from "../actions/deepLinkActions";
import { TRIGGER_DISEASE_PREVENTION_POPUP } from "../actions/popupActions";
import { appendServerConfig, init } from "../index";
import * as screens from "../screens/names";

const MODULE = "vimo-my-privileges";
const navigate = jest.spyOn(navigation, "navigate");
const returnToTab = jest.spyOn(navigation, "returnToTab");

/**
 * The link below finds this entry by its `optionId`.
 */
const popup = { optionId: "a", title: "Check-up" };
/**
 * The first pop-up has no `optionId`. A link without one must not match it, although both values
 * are undefined.
 */
const doctor = {
  subtitle: { en: "My doctor" },
  section: [{ id: "1", dropdownSection: { optionPopups: [{ title: "Nameless" }, popup] } }],
};
/**
 * The offer "run" has a banner title as well as a `navTitle`, and "ride" has only the latter, so
 * the tests show which one names the page. `meetOurConsultant` has a title but no `submissionUrl`,
 * and its links open nothing.
 */
const settings = {
  offers: {
    offerDetails: [
      { featureId: "run", privileges: { navTitle: { en: "Run" } } },
      { featureId: "ride", privileges: { navTitle: { en: "Ride" } } },
    ],
    offerBanner: [{ featureId: "run", title: { en: "Harbour Run" } }],
  },
  leadGeneration: { submissionUrl: "https://a.example", title: { en: "Lumora" } },
  meetOurConsultant: { title: { en: "Closed" } },
};

beforeEach(() => {
  prepare();
  init();
  reducerRegistry.replaceReducers();
  store.dispatch(appendServerConfig(settings));
  store.dispatch(fetchPostLoginConfigSuccess({ moduleConfig: { modules: { doctor: { privileges: doctor } } } }));
  actionRegistry.registerAll({
    getSelectedTabIndex: () => 3,
    getContactCenterDeepLinkAliasUrl: () => "https://help.example",
  });
  // Discards the actions of the set-up, so each test sees only its own. The array is shared with
  // the helper and must be emptied in place.
  sent.length = 0;
  // Returns an object, as a browser does when it opens a window. Null would mean that the window
  // was blocked.
  jest.spyOn(window, "open").mockReturnValue({} as Window);
  // The spies are created once for the whole file, so their calls would otherwise add up from test
  // to test.
  navigate.mockReset();
  returnToTab.mockReset();
});
afterAll(() => jest.restoreAllMocks());

/**
 * Follows a link the way the app does: finds the handler by path, lets it make an action and
 * dispatches that. An empty path stands for the bare module link. Without a handler the action is
 * undefined, which Redux refuses, so a link that isn't registered fails the test.
 */
function follow(pathname: string, query: Record<string, string> = {}, origin: Origin = "app"): void {
  const handler = deepLinkActionRegistry.getActionByLink(pathname ? `${MODULE}/${pathname}` : MODULE);
  const action = handler?.("c1", deepLinkFormat({ host: MODULE, pathname, query }), origin);
  store.dispatch(action as { type: string });
}

const thanks = { name: "Chan", preferredContactTime: "Lunch Time" };

// The banner title "Harbour Run" wins over the `navTitle` "Run", while "ride" falls back to its
// `navTitle`. In the last row, `${env}` is literal text in the link, which the handler replaces
// with "app", and "TRUE" in capitals doesn't make the page a modal.
test.each<[path: string, query: Record<string, string>, screen: string, title: string, props: object]>([
  ["details-view", { moduleName: "doctor" }, screens.DETAILS_SCREEN_NAME, "My doctor", { gaFeatureId: "doctor" }],
  ["offer-details", { featureId: "run" }, screens.OFFER_SCREEN_NAME, "Harbour Run", { postfixScreenInfo: "run" }],
  ["offer-details", { featureId: "ride" }, screens.OFFER_SCREEN_NAME, "Ride", { featureId: "ride" }],
  ["lead-generation", { leadSource: "a" }, screens.LEAD_GENERATION_SCREEN_NAME, "", { leadSource: "a" }],
  ["lead-generation/success", thanks, screens.LEAD_GENERATION_SUCCESS_CONTAINER_SCREEN_NAME, "", thanks],
  [
    "my-privileges-offer-detail-web-view",
    { featureId: "run", url: "https://a.example/${env}", label: "Form", isModal: "TRUE" },
    screens.OFFER_WEB_VIEW_NAME,
    "Form",
    { webViewUrl: "https://a.example/app", isModal: false },
  ],
])("%s with %j opens a page", async (path, query, screen, title, props) => {
  follow(path, query);
  // The page may open some time after the dispatch, so the test waits for the call.
  await waitFor(() => expect(navigate).toHaveBeenCalledTimes(1));
  const to = expect.objectContaining({ screenId: `${MODULE}/${screen}` });
  expect(navigate).toHaveBeenCalledWith("c1", to, title, expect.objectContaining(props));
});

// The success page displays texts from its link, so the same `thanks` that opens it from within
// the app must do nothing from a push message. The web view needs a known offer and valid
// `injectCss`. The last row lacks an `optionId`.
test.each<[path: string, query: Record<string, string>, origin?: Origin]>([
  ["meet-our-consultant", {}],
  ["meet-our-consultant/success", thanks],
  ["lead-generation/success", { name: "your PIN. Call 5555 5555" }, "outside"],
  ["lead-generation/success", thanks, "push"],
  ["my-privileges-offer-detail-web-view", { featureId: "unknown", url: "https://a.example" }],
  ["my-privileges-offer-detail-web-view", { featureId: "run", url: "https://a.example", injectCss: "{" }],
  ["showOptionPopups", { moduleName: "doctor", sectionId: "1" }],
])("%s with %j opens nothing", async (path, query, origin: Origin = "app") => {
  follow(path, query, origin);
  // Lets pending promise callbacks run first. Without the pause, a page that opened slightly late
  // would go unnoticed.
  await new Promise((resolve) => setTimeout(resolve));
  expect(navigate).not.toHaveBeenCalled();
  expect(sent.map(({ type }) => type)).not.toContain(TRIGGER_DISEASE_PREVENTION_POPUP);
  // A rejected web view link reports exactly one failure, and the other links end without one.
  const failures = sent.filter(({ type }) => type === links.DEEPLINK_TO_MY_PRIVILEGES_OFFER_DETAIL_WEB_VIEW_FAILURE);
  expect(failures).toHaveLength(path.includes("web-view") ? 1 : 0);
});

test("the pop-up for an option replaces all modals, unless its link is untrusted", async () => {
  const option = { moduleName: "doctor", sectionId: "1", optionId: "a" };
  const openedPopups = () => sent.filter(({ type }) => type === TRIGGER_DISEASE_PREVENTION_POPUP);
  follow("showOptionPopups", option, "outside");
  // With no modal open, even a link from outside may show the pop-up.
  expect(openedPopups()).toEqual([{ type: TRIGGER_DISEASE_PREVENTION_POPUP, popup }]);

  registerScreen("page", () => () => null);
  // Opens a modal and tells the store that it's now the current component.
  store.dispatch(navChangeComponentId(await showModal({ name: "page" })));
  follow("showOptionPopups", option, "outside");
  // The count stays at 1, because the link from outside can't replace the open modal. The same
  // link from within the app then raises it to 2.
  expect(openedPopups()).toHaveLength(1);
  follow("showOptionPopups", option);
  expect(openedPopups()).toHaveLength(2);
});

test("the tab shows the list that the link names, or else the last one", () => {
  // The order matters, since each link starts from the tab that the previous one left. "" and
  // "direct" name no list: the first keeps the initial events, and "direct" keeps the offers and
  // later the events.
  const shown = ["", "privileges-tab", "direct", "events-tab", "direct", "offers-tab"].map((path) => {
    follow(path);
    return getTabState(store.getState());
  });
  expect(shown).toEqual(["events", "offers", "offers", "events", "events", "offers"]);
  // Every link returns to the tab, including those that don't change the list.
  expect(returnToTab).toHaveBeenCalledTimes(shown.length);
});

// The call link loses the spaces of its number. The two rows for "my-agents" differ only in the
// customer's features: with "myagents" the link leads to a page in the app, and without it to the
// contact centre.
test.each<[path: string, query: Record<string, string>, has: string[], opened: string]>([
  ["make-call", { contactNumber: "+852 2519 0000" }, [], "tel:+85225190000"],
  ["generic-support", {}, [], "https://help.example"],
  ["my-agents", {}, [], "https://help.example"],
  ["my-agents", {}, ["myagents"], deepLinkFormat({ host: "vimo-home/mypolicy", query: { id: "myagents" } })],
])("%s with %j opens, for a customer with the features %j, %s", async (path, query, has, opened) => {
  // Supplies the customer's features through a fixed reducer, which takes effect only once the
  // reducers are replaced.
  reducerRegistry.register("vimo-home-revamp", "customer", () => ({ customer: { features: has } }));
  reducerRegistry.replaceReducers();
  follow(path, query);
  // Compares the whole list of opened links, so a second one would fail the test too.
  await waitFor(() => expect(calls("links").map(({ args }) => args[0])).toEqual([opened]));
});
