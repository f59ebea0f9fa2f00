import { fireEvent, render, screen } from "@testing-library/react";
import { mergeTexts } from "@/framework/texts";
import { NetworkErrorView } from "./NetworkErrorView";

mergeTexts({ en: { UI_OK: "OK", UI_ERROR_NETWORK_NOT_REACHABLE: "No network" }, zh: {} });
const press = jest.fn();

test.each([
  ["nothing", {}, [], "No network"],
  ["an empty message", { customMessage: "", onPressOK: press }, ["OK"], "No network"],
  ["a text without a reload", { buttonText: "RELOAD", customMessage: "Sorry" }, [], "Sorry"],
  ["a reload without a text", { onReload: press }, [], "No network"],
  ["both", { onPressOK: press, buttonText: "RELOAD", onReload: press }, ["OK", "RELOAD"], "No network"],
  ["loading", { loading: true, onPressOK: press }, ["OK"], undefined],
])("given %s", (_name, props, labels, message) => {
  render(<NetworkErrorView {...props} />);
  const buttons = screen.queryAllByRole("button");
  expect(buttons.map((button) => button.textContent)).toEqual(labels);
  expect(Boolean(screen.queryByText(/No network|Sorry/))).toBe(Boolean(message));
  if (message) screen.getByText(message);

  press.mockClear();
  for (const button of buttons) fireEvent.click(button);
  expect(press).toHaveBeenCalledTimes(labels.length);
});
