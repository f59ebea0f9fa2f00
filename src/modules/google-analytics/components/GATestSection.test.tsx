import { fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { calls } from "@/platform/simulator";
import { GATestSection } from "./GATestSection";

const draw = (debugInSetting: boolean) => {
  reducerRegistry.register("vimo-home-revamp", "config", () => ({ debugInSetting }));
  reducerRegistry.register("google-analytics", "config", () => ({ firebaseAppId: "app-1" }));
  reducerRegistry.replaceReducers();
  return render(<GATestSection />, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
};

test("testers copy an id with a press, customers see nothing", () => {
  const { unmount } = draw(false);
  expect(screen.queryAllByRole("link")).toEqual([]);
  unmount();
  draw(true);
  expect(screen.getAllByRole("link")).toHaveLength(5);
  fireEvent.click(screen.getByText("GA4 Client ID: app-1"));
  expect(calls("clipboard")).toMatchObject([{ args: ["app-1"] }]);
});
