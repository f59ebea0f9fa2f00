import { cleanup, screen, waitFor } from "@testing-library/react";
import { Text } from "react-native";
import { VIMO_HOME_REVAMP_DISAPPEARED } from "@/framework/actionTypes";
import { navigate, setCurrentTabIndex, setRoot, showModal } from "@/framework/navigation/navigationService";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { actionRegistry, deepLinkActionRegistry, reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { setTabList } from "@/framework/system/appActions";
import { frontScreenId } from "@/platform/navigation/navigation";
import { isVisible, play, prepare, send, show } from "@/src/modules/main/testPhone";
import { REQUEST_PERMISSIONS_MODAL_NAME } from "@/src/shared/messages/journeyNames";
import { setActiveOverlayName } from "./actions/homePageActions";
import { init } from "./index";
import { getBottomSheetExpanded, getPromoTabState } from "./selectors";

const screenOf = (moduleName: string, name: string, text: string) =>
  bindScreenInfo(moduleName, name)(() => <Text>{text}</Text>);
const home = screenOf("vimo-home-revamp", "home", "Home");
const inbox = screenOf("sfmc-push", "home", "Inbox");
const details = screenOf("sample", "details", "Details");
const page = screenOf("sample", "page", "Page");

const visible = () =>
  ["Home", "Inbox", "Details", "Page"].filter((text) => screen.queryAllByText(text).some(isVisible));
const componentId = () => frontScreenId();

async function follow(link: string): Promise<void> {
  const action = deepLinkActionRegistry.getActionByLink(link)?.(componentId(), `vivuzizersit://${link}`);
  await send(action ?? { type: "UNKNOWN_LINK" });
}

/** Each test begins on a page above the home screen, in the home tab. */
beforeEach(async () => {
  prepare();
  init();
  reducerRegistry.register("system", "lock", () => ({ unlocked: true }));
  reducerRegistry.replaceReducers();
  actionRegistry.register(null, "getSelectedTabIndex", (state) => state.system?.navigation?.selectedTabIndex ?? 0);
  await show(home, inbox, details, page);
  await play(() => setRoot(new Map([home, inbox].map((each) => [each.screenId, each]))));
  await send(setTabList(["vimo-home-revamp", "sfmc-push"]));
  await play(() => navigate(componentId(), details));
  expect(visible()).toEqual(["Details"]);
});
afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

test("in the home tab, the link to the home screen closes the pages above it", async () => {
  await follow("vimo-home");
  await waitFor(() => expect(visible()).toEqual(["Home"]));
  expect(getBottomSheetExpanded(store.getState())).toBe(false);
});

test.each([0, 1])(
  "from a modal over tab %i, the link closes the modal and the pages above the home screen",
  async (tab) => {
    await play(() => setCurrentTabIndex(tab));
    await play(() => showModal(page));
    expect(visible()).toEqual(["Page"]);
    await follow("vimo-home");
    await waitFor(() => expect(visible()).toEqual(["Home"]), { timeout: 3000 });
  },
);

test.each(["events", "offers"])("from another tab, the link to the %s opens the sheet with them", async (tab) => {
  await play(() => setCurrentTabIndex(1));
  expect(visible()).toEqual(["Inbox"]);
  await follow(`vimo-home-revamp/${tab}-tab`);
  await waitFor(() => expect(visible()).toEqual(["Home"]), { timeout: 3000 });
  expect(getPromoTabState(store.getState())).toBe(tab);
  expect(getBottomSheetExpanded(store.getState())).toBe(true);
});

test.each([
  [REQUEST_PERMISSIONS_MODAL_NAME, true],
  ["", false],
])("the sheet stays open under a page of the journey %j: %s", async (journey, isUp) => {
  await follow("vimo-home-revamp/offers-tab");
  await send(setActiveOverlayName(journey));
  await send({ type: VIMO_HOME_REVAMP_DISAPPEARED });
  expect(getBottomSheetExpanded(store.getState())).toBe(isUp);
});
