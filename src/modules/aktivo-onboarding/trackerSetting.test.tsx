// The settings screen on an Android phone, and the invitation that it leads to.
import { cleanup, fireEvent, screen, waitFor } from "@testing-library/react";
import { navigate, pop } from "@/framework/navigation/navigationService";
import type { ScreenComponent } from "@/framework/navigation/screenInfo";
import { reducerRegistry, sagaRegistry, screenRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { getComponentId } from "@/framework/system/navigationSelectors";
import { simulate } from "@/platform/simulator";
import { initialize } from "@/platform/tracker";
import { play, prepare, show } from "@/src/modules/main/testPhone";
import { screen as emptyScreen } from "@/src/modules/main/testScreens";
import { fetchConnectInfoFailure } from "./actions/aktivoActions";
import { aktivoReducer } from "./reducers/aktivoReducer";
import { aktivoSaga } from "./sagas/aktivoSaga";
import * as screens from "./screens";
import type { AktivoConfig } from "./types";

const config: AktivoConfig = {
  trackerTutorials: { GoogleFitCloud: { trackerSyncPage: { ctaButtonTitle: { en: "Link account" } } } },
};

const open = (target: ScreenComponent) => play(() => navigate(getComponentId(store.getState()), target));
const rows = () => screen.queryAllByRole("checkbox").length;

beforeEach(async () => {
  prepare();
  simulate({ device: { os: "android" } });
  reducerRegistry.register("aktivo-onboarding", "config", () => config);
  reducerRegistry.register("aktivo-onboarding", "aktivo", aktivoReducer);
  sagaRegistry.register("aktivo-onboarding", "aktivo", aktivoSaga);
  reducerRegistry.replaceReducers();
  for (const one of Object.values(screens)) screenRegistry.register(one);
  await initialize("aktivoDebug");
  await show(emptyScreen("sample", "home"), ...Object.values(screens));
  await open(screens.trackerSettingsScreen);
  await waitFor(() => expect(rows()).toBe(3));
});
afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

test("Google Fit stays among the sources when the terms can't be read once more", async () => {
  await play(() => store.dispatch(fetchConnectInfoFailure()));
  await waitFor(() => expect(rows()).toBe(3));
});

test("the invitation closes also when the settings screen has gone before it came", async () => {
  await play(() => pop(getComponentId(store.getState())));
  await waitFor(() => expect(rows()).toBe(0));
  await open(screens.trackerGoogleFitSyncScreen);
  await play(() => fireEvent.click(screen.getByRole("button", { name: "Link account" })));
  await waitFor(() => expect(screen.queryByText("Link account")).toBeNull());
});
