import { fireEvent, render, screen } from "@testing-library/react";
import { mergeTexts } from "@/framework/texts";
import { PanelHost } from "@/platform/host/PanelHost";
import { simulate } from "@/platform/simulator";
import { VimoDropdown } from "./VimoDropdown";

mergeTexts({ en: { UI_CONFIRM: "Confirm" }, zh: { UI_CONFIRM: "確定" } });

const items = [
  { label: "Any", value: "" },
  { label: "Doctor", value: "gp" },
  { label: "Specialist", value: "specialist" },
];
const callBack = jest.fn();
const reported = () => callBack.mock.calls.flat();

function draw(os: "ios" | "android") {
  callBack.mockClear();
  simulate({ device: { os } });
  render(
    <>
      <VimoDropdown itemList={items} defaultValue="gp" callBack={callBack} aria-label="Visit" />
      <PanelHost />
    </>,
  );
}
const choose = (value: string) => fireEvent.change(document.querySelector("select") as Element, { target: { value } });
const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));

it("reports each choice on Android, and the default instead of an empty one", () => {
  draw("android");
  expect(screen.getByRole("combobox", { name: "Visit, Doctor" })).toBeTruthy();
  choose("specialist");
  choose("");
  expect(reported()).toEqual(["specialist", "gp"]);
});

it("reports the last choice on iOS, when the customer closes the wheel", () => {
  draw("ios");
  press("Visit, Doctor");
  press("Confirm");
  press("Visit, Doctor");
  choose("");
  choose("specialist");
  expect(reported()).toEqual(["gp"]);
  press("Confirm");
  expect(reported()).toEqual(["gp", "specialist"]);
  expect(screen.getByRole("button", { name: "Visit, Specialist" })).toBeTruthy();
  expect(screen.queryByRole("listbox")).toBeNull();
});
