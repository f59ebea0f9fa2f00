import { act, render, screen } from "@testing-library/react";
import { Text } from "react-native";
import { Provider } from "react-redux";
import { ENTER_FULL_SCREEN } from "../actionTypes";
import { actionRegistry, reducerRegistry } from "../registries";
import { store } from "../store/storeIndex";
import { navigationReducer } from "../system/navigationReducer";
import { withTimeout } from "./withTimeout";

const Page = withTimeout((props) => <Text>{JSON.stringify(props)}</Text>);

test("a screen gets the customer's token and the time until the lock, or defaults", () => {
  reducerRegistry.register("system", "navigation", navigationReducer);
  reducerRegistry.replaceReducers();
  render(
    <Provider store={store}>
      <Page />
    </Provider>,
  );
  const seen = () => JSON.parse(screen.getByText(/token/).textContent ?? "");
  expect(seen()).toEqual({ token: "", timeoutInSeconds: 300, isLogin: false, isFullScreen: false });

  actionRegistry.register(null, "getToken", () => "T");
  actionRegistry.register(null, "getIsLogin", () => true);
  actionRegistry.register(null, "getTimeoutInSeconds", () => 60);
  act(() => void store.dispatch({ type: ENTER_FULL_SCREEN }));
  expect(seen()).toEqual({ token: "T", timeoutInSeconds: 60, isLogin: true, isFullScreen: true });
});
