import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { myPrivilegesRegistry, reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { fetchPostLoginConfigSuccess } from "@/framework/system/stateActions";
import { play, prepare } from "@/src/modules/main/testPhone";
import { getTabState } from "@/src/shared/offers/selectors";
import { init } from "./index";
import { MyPrivilegesOfferDetailsContainer } from "./offers/MyPrivilegesOfferDetailsContainer";
import { MyPrivilegesDetailsContainer } from "./screens/MyPrivilegesDetailsContainer";

const OldPage = () => <hr />;

beforeEach(() => {
  prepare();
  init();
  reducerRegistry.replaceReducers();
  // The registry keeps partners that have left the configuration.
  myPrivilegesRegistry.register("school", "school", OldPage, OldPage, { homeScreenId: "", detailScreenId: "" });
  store.dispatch(fetchPostLoginConfigSuccess({ moduleConfig: { modules: {} } }));
});
afterEach(() => {
  cleanup();
  myPrivilegesRegistry.clearAll();
  jest.restoreAllMocks();
});

test.each([
  ["a partner who has left", <MyPrivilegesDetailsContainer key="" componentId="1" moduleName="school" />],
  ["an offer that has ended", <MyPrivilegesOfferDetailsContainer key="" componentId="1" featureId="summer" />],
])("a link to %s shows a notice with a button to all offers", async (_what, page) => {
  render(<Provider store={store}>{page}</Provider>);
  screen.getByText("Sorry, this is no longer on offer.");
  await play(() => fireEvent.click(screen.getByRole("button", { name: "See all offers" })));
  expect(getTabState(store.getState())).toBe("offers");
});
