import { simulate } from "@/platform/simulator";
import { frontendAlert } from "./frontendAlert";

const buttons = [
  { buttonTitle: "Later", buttonIndex: 5 },
  { buttonTitle: "Now", buttonIndex: 0 },
];

test.each([
  ["a button returns its own index", { dialogs: { alert: 1 } }, 0],
  ["a dismissal returns undefined", { dialogs: { alert: null } }, undefined],
  ["a failure returns undefined", { fail: { dialogs: "no window" } }, undefined],
])("%s", async (_name, phone, expected) => {
  simulate(phone);
  expect(await frontendAlert({ title: "Call us", buttons, isCancellable: true })).toBe(expected);
});
