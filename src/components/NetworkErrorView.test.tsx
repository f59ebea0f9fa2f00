import { fireEvent, render, screen } from "@testing-library/react";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { mergeTexts } from "@/framework/texts";
import { WindowProvider } from "@/platform/device/os";
import { simulate } from "@/platform/simulator";
import { NetworkErrorView } from "./NetworkErrorView";

const texts = { UI_OK: "OK", UI_ERROR_NETWORK_NOT_REACHABLE: "No network" };
mergeTexts({ en: texts, zh: texts });
const press = jest.fn();

test.each([
  ["no props", {}, [], "No network"],
  ["an empty message", { customMessage: "", onPressOK: press }, ["OK"], "No network"],
  ["a button text without a handler", { buttonText: "RELOAD", customMessage: "Sorry" }, [], "Sorry"],
  ["a handler without a button text", { onReload: press }, [], "No network"],
  ["two buttons", { onPressOK: press, buttonText: "RELOAD", onReload: press }, ["OK", "RELOAD"], "No network"],
  ["a running retry", { loading: true, onPressOK: press }, ["OK"], undefined],
])("shows the right message and buttons with %s", (_name, props, labels, message) => {
  render(<NetworkErrorView {...props} />, { wrapper: WindowProvider });
  const buttons = screen.queryAllByRole("button");
  expect(buttons.map((button) => button.textContent)).toEqual(labels);
  expect(Boolean(screen.queryByText(/No network|Sorry/))).toBe(Boolean(message));
  if (message) screen.getByText(message);

  press.mockClear();
  for (const button of buttons) fireEvent.click(button);
  expect(press).toHaveBeenCalledTimes(labels.length);
});

test.each([
  ["Android's own buttons", 48],
  ["the app's tab bar", 0],
])("has the right space between its last button and %s", (_what, bottom) => {
  simulate({ device: { os: "android" } });
  render(
    <SafeAreaInsetsContext.Provider value={{ top: 24, right: 0, bottom, left: 0 }}>
      <NetworkErrorView onPressOK={press} />
    </SafeAreaInsetsContext.Provider>,
  );
  const { parentElement } = screen.getByRole("button");
  expect(parentElement && getComputedStyle(parentElement).paddingBottom).toBe(`${bottom}px`);
});
