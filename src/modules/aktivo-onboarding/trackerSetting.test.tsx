// Tests the tracker's settings screen on Android.

import { cleanup, screen, waitFor } from "@testing-library/react";
import { navigate } from "@/framework/navigation/navigationService";
import { reducerRegistry, sagaRegistry, screenRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { frontScreenId } from "@/platform/navigation/navigation";
import { simulate } from "@/platform/simulator";
import { initialize } from "@/platform/vendors/tracker";
import { play, prepare, show } from "@/src/modules/main/testPhone";
import { screen as emptyScreen } from "@/src/modules/main/testScreens";
import { connectSuccess, fetchConnectInfoFailure } from "./actions/aktivoActions";
import { aktivoReducer } from "./reducers/aktivoReducer";
import { aktivoSaga } from "./sagas/aktivoSaga";
import * as screens from "./screens";

const rows = () => screen.queryAllByRole("checkbox").length;

beforeEach(async () => {
  prepare();
  simulate({ device: { os: "android" } });
  reducerRegistry.register("aktivo-onboarding", "config", () => ({ tracker: { garmin: { title: { en: "Garmin" } } } }));
  reducerRegistry.register("aktivo-onboarding", "aktivo", aktivoReducer);
  sagaRegistry.register("aktivo-onboarding", "aktivo", aktivoSaga);
  reducerRegistry.replaceReducers();
  for (const one of Object.values(screens)) screenRegistry.register(one);
  await initialize("aktivoDebug");
  await show(emptyScreen("sample", "home"), ...Object.values(screens));
  await play(() => navigate(frontScreenId(), screens.trackerSettingsScreen));
  await waitFor(() => expect(rows()).toBe(3));
});
afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

test("Google Fit stays in the list if the setup fails again", async () => {
  await play(() => store.dispatch(fetchConnectInfoFailure()));
  await waitFor(() => expect(rows()).toBe(3));
});

test("a watch can be disconnected even if the phone itself isn't connected", async () => {
  const isDisabled = () => screen.getByRole("checkbox", { name: "Garmin" }).getAttribute("aria-disabled");
  expect(isDisabled()).toBe("true");
  await play(() => store.dispatch(connectSuccess({ device: "Garmin" })));
  expect(isDisabled()).not.toBe("true");
});
