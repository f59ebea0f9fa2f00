import { fireEvent, render, screen } from "@testing-library/react";
import { act } from "react";
import { SIGN_OUT_START } from "@/framework/actionTypes";
import { store } from "@/framework/store/storeIndex";
import { alert } from "@/platform/dialogs/dialogs";
import { PanelHost } from "@/platform/host/PanelHost";
import { signIn } from "@/scripts/requestHelpers";
import { refreshTokenFailure } from "./refreshTokenFailure";

test("the customer sees only one message that the session has ended, and 'OK' signs them out", async () => {
  await signIn();
  const dispatch = jest.spyOn(store, "dispatch");
  render(<PanelHost />);
  await act(async () => {
    refreshTokenFailure();
    refreshTokenFailure();
  });
  expect(await screen.findByText(/Your login session has expired/)).toBeTruthy();
  expect(screen.getByText("Vimo by JOV")).toBeTruthy();
  expect(dispatch).not.toHaveBeenCalled();

  fireEvent.click(screen.getByRole("button", { name: "OK" }));
  expect(dispatch).toHaveBeenCalledWith({ type: SIGN_OUT_START, payload: true });
  expect(screen.queryByRole("button")).toBeNull();
});

test("the message waits for the one about the failed request, which would replace it on Android", async () => {
  await signIn();
  render(<PanelHost />);
  await act(async () => {
    refreshTokenFailure();
    alert({ message: "Your document couldn't be opened" });
  });
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  expect(screen.queryByText(/Your login session has expired/)).toBeNull();
  fireEvent.click(screen.getByRole("button", { name: "OK" }));
  await screen.findByText(/Your login session has expired/);
});
