/*
 * Checks that the skeleton chooses its button's label from the saved state alone, with no store
 * around it. Only a complete sign-in that wasn't interrupted gives "LOGIN"; the other cases fall
 * back to "LOGIN / REGISTER".
 */
import { render, screen } from "@testing-library/react";
import type { RootState } from "@/framework/state";
import { WindowProvider } from "@/platform/device/os";
import { BeforeLoginSkeleton } from "./BeforeLoginSkeleton";

const localAuth = { passcodeHash: "hash" };

test.each<[who: string, saved: object, button: string]>([
  ["no customer", {}, "LOGIN / REGISTER"],
  ["a signed-in customer", { auth: { token: "t", localAuth } }, "LOGIN"],
  ["a customer who was signing out", { auth: { token: "t", localAuth, isLeaving: true } }, "LOGIN / REGISTER"],
  ["a sign-in that can't be read", { auth: { token: "t", localAuth: null } }, "LOGIN / REGISTER"],
])("the login button has the right label for %s", (_who, persistedReducer, button) => {
  // The cast allows a state that has nothing but the saved part.
  const saved = { persistedReducer } as RootState;
  render(<BeforeLoginSkeleton saved={saved} onPaint={() => undefined} />, { wrapper: WindowProvider });
  // Compares the whole text, since "LOGIN" is also the beginning of the other label.
  expect(screen.getByRole("button").textContent).toBe(button);
});
