import { fireEvent, render, screen } from "@testing-library/react";
import { act } from "react";
import { SIGN_OUT_START } from "@/framework/actionTypes";
import { store } from "@/framework/store/storeIndex";
import { PhoneHost } from "@/platform/PhoneHost";
import { openApp } from "@/scripts/tryRequests";
import { refreshTokenFailure } from "./refreshTokenFailure";

test("the customer is told once that the session has ended, and signs out with OK", async () => {
  await openApp();
  const dispatch = jest.spyOn(store, "dispatch");
  render(<PhoneHost />);
  await act(async () => {
    refreshTokenFailure();
    refreshTokenFailure();
  });
  expect(screen.getByText("Vimo by JOV")).toBeTruthy();
  expect(screen.getByText(/Your login session has expired/)).toBeTruthy();
  expect(dispatch).not.toHaveBeenCalled();

  fireEvent.click(screen.getByRole("button", { name: "OK" }));
  expect(dispatch).toHaveBeenCalledWith({ type: SIGN_OUT_START, payload: true });
  expect(screen.queryByRole("button")).toBeNull();
});
