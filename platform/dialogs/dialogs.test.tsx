import { act, fireEvent, render, screen } from "@testing-library/react";
import { authenticate, biometricKind } from "../device/biometrics";
import type { BiometricOutcome } from "../device/biometrics.web";
import { PanelHost } from "../host/PanelHost";
import { emit, simulate } from "../simulator";
import { alert, choose } from "./dialogs";
import { dismissQuestions } from "./questions";

const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));
const names = () => screen.getAllByRole("button").map((button) => button.getAttribute("aria-label"));

/** Opens a question, answers it, and returns what the caller receives. */
async function answered<T>(ask: () => Promise<T>, answer: () => void): Promise<T> {
  const { unmount } = render(<PanelHost />);
  let reply: Promise<T> | undefined;
  await act(async () => {
    reply = ask();
  });
  await act(async () => answer());
  expect(screen.queryByRole("button")).toBeNull();
  unmount();
  return reply as Promise<T>;
}

const items = [
  { id: "camera", label: "Take Photo" },
  { id: "fileLibrary", label: "Choose from Document" },
];

test("an alert calls the pressed button's onPress and resolves with its index", async () => {
  const onPress = jest.fn();
  const buttons = [
    { text: "Cancel", style: "cancel" as const },
    { text: "Sign out", onPress },
  ];
  const index = await answered(
    () => alert({ title: "Sure?", buttons }),
    () => {
      expect(screen.getByRole("alertdialog", { name: "Sure?" })).toBeTruthy();
      // iOS only closes alerts with their buttons.
      emit({ type: "back" });
      press("Sign out");
    },
  );
  expect([index, onPress.mock.calls.length]).toEqual([1, 1]);
});

test("an alert without buttons has an OK button", async () => {
  expect(
    await answered(
      () => alert({ message: "Done" }),
      () => press("OK"),
    ),
  ).toBe(0);
});

test.each([
  [true, null],
  [false, 0],
])("Android's back button only dismisses cancelable alerts: %s", async (cancelable, expected) => {
  simulate({ device: { os: "android" } });
  const index = await answered(
    () => alert({ title: "New version", cancelable }),
    () => {
      emit({ type: "back" });
      if (!cancelable) press("OK");
    },
  );
  expect(index).toBe(expected);
});

test.each(["ios", "android"] as const)(
  "a choice gives the item's id, and the way out is always there: %s",
  async (os) => {
    simulate({ device: { os } });
    const ask = () => choose({ items, cancel: "取消" });
    const listed = () => expect(names()).toEqual(["Take Photo", "Choose from Document", "取消"]);
    expect(
      await answered(ask, () => {
        listed();
        press("Choose from Document");
      }),
    ).toBe("fileLibrary");
    expect(await answered(ask, () => press("取消"))).toBeNull();
  },
);

test("the lock closes all open questions, and their callers get the same as after a dismissal", async () => {
  expect(await answered(() => alert({ title: "Sure?" }), dismissQuestions)).toBeNull();
  for (const os of ["ios", "android"] as const) {
    simulate({ device: { os } });
    expect(await answered(() => choose({ items, cancel: "Cancel" }), dismissQuestions)).toBeNull();
  }
});

const texts = { title: "Authentication Required", sensor: "Touch sensor", cancel: "Cancel" };

test("the biometric panel replaces the sensor", async () => {
  const ask = () => authenticate("Face ID Login", texts);
  expect(await answered(ask, () => press("Recognised"))).toBe(true);
  await expect(answered(ask, () => press("Cancel"))).rejects.toMatchObject({ name: "LAErrorUserCancel" });
});

test.each<[BiometricOutcome, string, string]>([
  ["fail", "LAErrorAuthenticationFailed", ""],
  ["lockout", "Touch ID Error", "Too many attempts. Try again later."],
  ["not_enrolled", "LAErrorTouchIDNotEnrolled", ""],
])("the simulated failure %s becomes %s", async (next, name, details) => {
  simulate({ biometrics: { next } });
  await expect(authenticate("", texts)).rejects.toMatchObject({ name, details });
});

test("the kind of sensor depends on the phone", async () => {
  expect(await biometricKind()).toBe("FaceID");
  simulate({ device: { os: "android" } });
  expect(await biometricKind()).toBe("TouchID");
  simulate({ biometrics: { kind: "none" } });
  await expect(biometricKind()).rejects.toBeInstanceOf(Error);
});

test("builds for customers have no simulated sensor", async () => {
  simulate({ buildSettings: { APP_VERSION_ENV: "PROD" } });
  await expect(biometricKind()).rejects.toBeInstanceOf(Error);
  await expect(authenticate("Face ID Login", texts)).rejects.toMatchObject({ name: "LAErrorTouchIDNotEnrolled" });
});
