import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import type { ReactNode } from "react";
import { emit } from "@/platform/simulator";
import { Unavailable } from "./Unavailable";

const onReload = jest.fn();
const connect = (isConnected: boolean) => act(async () => emit({ type: "network", isConnected }));

test("retries when the button is pressed, and each time the network is back", async () => {
  render(<Unavailable onReload={onReload} />);
  const reloads = () => onReload.mock.calls.length;
  await connect(true);
  expect(reloads()).toBe(0);
  fireEvent.click(screen.getByRole("button", { name: "Reload" }));
  expect(reloads()).toBe(1);
  for (const times of [2, 3]) {
    await connect(false);
    expect(reloads()).toBe(times - 1);
    await connect(true);
    await connect(true);
    expect(reloads()).toBe(times);
  }
});

test("keeps the keyboard focus in its place during a retry, and returns it to the button", async () => {
  const page = (content: ReactNode) => <div data-testid="place">{content}</div>;
  const { rerender } = render(page(<Unavailable onReload={onReload} />));
  const button = () => screen.getByRole("button", { name: "Reload" });
  button().focus();
  fireEvent.click(button());
  rerender(page("Loading"));
  await waitFor(() => expect(document.activeElement).toBe(screen.getByTestId("place")));
  rerender(page(<Unavailable onReload={onReload} />));
  expect(document.activeElement).toBe(button());
});
