import { act, fireEvent, render, screen } from "@testing-library/react";
import { PanelHost } from "../host/PanelHost";
import { DatePicker } from "./DatePicker";

afterEach(() => jest.useRealTimers());

const ROW = 36;

/** Scrolls a wheel by a number of rows, as a finger does, without a click on a row. */
function turn(part: string, rows: number): void {
  const wheel = screen.getByRole("listbox", { name: part });
  wheel.scrollTop += rows * ROW;
  fireEvent.scroll(wheel);
  act(() => jest.advanceTimersByTime(1000));
}

test.each([
  ["day", -2, "2026-03-22"],
  ["month", -1, "2026-02-24"],
  // Later than the last allowed date.
  ["day", 5, "2026-03-26"],
])("the %s wheel, turned by %d rows, chooses the row in its middle", (part, rows, expected) => {
  jest.useFakeTimers();
  const onConfirm = jest.fn();
  render(<PanelHost />);
  render(
    <DatePicker
      visible
      label="Date of birth"
      value={new Date(2026, 2, 24)}
      max={new Date(2026, 2, 26)}
      confirm="Confirm"
      cancel="Cancel"
      onConfirm={onConfirm}
      onCancel={() => undefined}
    />,
  );
  turn(part, rows);
  fireEvent.click(screen.getByRole("button", { name: "Confirm" }));
  const [date] = onConfirm.mock.calls[0] as [Date];
  expect(date.toLocaleDateString("sv")).toBe(expected);
});
