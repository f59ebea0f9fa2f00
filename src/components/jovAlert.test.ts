import { calls, simulate } from "@/platform/simulator";
import { hostFunctions } from "@/vimo-mobile-stylesheet/app/hostFunctions";
import { jovAlert } from "./jovAlert";

const { tagClick } = hostFunctions;
const done: string[] = [];
const buttons = [{ text: "Later" }, { text: "Sign out", onPress: () => done.push("sign out") }];
const press = (index: number) => simulate({ dialogs: { alert: index } });

beforeEach(() => {
  done.length = 0;
  hostFunctions.tagClick = (text) => done.push(`tag ${text}`);
});
afterEach(() => {
  hostFunctions.tagClick = tagClick;
});

it.each([
  ["reports a press, then runs its action", buttons, true, ["tag Sign out", "sign out"]],
  ["reports nothing without `gaEnabled`", buttons, undefined, ["sign out"]],
  ["reports nothing for a button without a text", [{}, { ...buttons[1], text: "" }], true, ["sign out"]],
  ["reports a button without an action", [{}, { text: "Later" }], true, ["tag Later"]],
])("%s", (_name, given, gaEnabled, expected) => {
  press(1);
  jovAlert("Sign out?", "Really?", given, { cancelable: false }, gaEnabled, "a screen");
  expect(done).toEqual(expected);
  expect(calls("dialogs")).toMatchObject([{ args: [{ title: "Sign out?", message: "Really?", cancelable: false }] }]);
});

it("runs the action even if the report fails", () => {
  hostFunctions.tagClick = () => {
    throw new Error("no store");
  };
  press(1);
  jovAlert("Sign out?", "", buttons, undefined, true);
  expect(done).toEqual(["sign out"]);
});
