import { cleanup, screen } from "@testing-library/react";
import { Text } from "react-native";
import { navigate } from "@/framework/navigation/navigationService";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { reducerRegistry, screenRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { appStateForeground } from "@/framework/system/systemActions";
import { frontScreenId } from "@/platform/navigation/navigation";
import { emit, simulate } from "@/platform/simulator";
import { countSent, isVisible, play, prepare, show } from "@/src/modules/main/testPhone";
import { FETCH_CUSTOMER_REQUEST, fetchCustomerFailure } from "@/src/shared/customer/actions/customerActions";
import { withConsumerLoginApiError } from "./components/withConsumerLoginApiError";
import { customerReducer } from "./reducers/customerReducer";
import { apiErrorScreen } from "./screens/errorScreen";

const home = bindScreenInfo("sample", "home")(() => <Text>Home</Text>);
const TITLE = "Session Expired";

beforeEach(() => {
  simulate({ device: { os: "android" } });
  prepare();
  reducerRegistry.register("vimo-home-revamp", "customer", customerReducer);
  reducerRegistry.replaceReducers();
  screenRegistry.register(apiErrorScreen);
});
afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

const isShown = (text: string) => screen.queryAllByText(text).some(isVisible);
const fail = () => play(() => store.dispatch(fetchCustomerFailure({ error: { status: 500 } })));
const pressBack = () => play(() => emit({ type: "back" }));
const comeBack = (time: number) => play(() => store.dispatch(appStateForeground(time)));

test("without the customer's record, the error page stays until the customer comes back to the app", async () => {
  await show(withConsumerLoginApiError(home), apiErrorScreen);
  await fail();
  expect(isShown(TITLE)).toBe(true);
  expect(screen.queryByRole("button")).toBeNull();
  await pressBack();
  expect(isShown(TITLE)).toBe(true);

  await comeBack(1);
  expect(countSent(FETCH_CUSTOMER_REQUEST)).toBe(1);
  expect([isShown(TITLE), isShown("Home")]).toEqual([false, true]);

  await fail();
  expect(isShown(TITLE)).toBe(true);
});

test("an error from before the home screen doesn't open the error page", async () => {
  await fail();
  await show(withConsumerLoginApiError(home), apiErrorScreen);
  expect([isShown(TITLE), isShown("Home")]).toEqual([false, true]);
});

test.each([
  ["the back button", pressBack],
  ["the button in the top bar", () => play(() => screen.getByRole("button").click())],
  ["a return to the app", () => comeBack(2)],
])("%s closes the error page and tries again", async (_way, leave) => {
  const retryAction = jest.fn();
  await show(home, apiErrorScreen);
  await play(() => navigate(frontScreenId(), apiErrorScreen, "", { retryAction }));
  expect(isShown("Oops...")).toBe(true);
  await leave();
  expect(isShown("Oops...")).toBe(false);
  expect(retryAction).toHaveBeenCalledTimes(1);
});
