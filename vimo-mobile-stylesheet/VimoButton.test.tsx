import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { VimoButton } from "./VimoButton";

const white = "rgb(255, 255, 255)";
const blue = "rgb(73, 77, 244)";
const grey = "rgb(204, 204, 204)";
const clear = "rgba(0, 0, 0, 0)";

const look = () =>
  [
    getComputedStyle(screen.getByTestId("button")).backgroundColor,
    getComputedStyle(screen.getByText(/go/i)).color,
  ] as const;

test.each([
  [{}, blue, white],
  [{ variant: "unknown" }, blue, white],
  [{ variant: "secondary" }, "rgb(240, 118, 98)", white],
  [{ disabled: true }, grey, white],
  [{ type: "outline" }, clear, blue],
  [{ type: "outline", disabled: true }, clear, grey],
])("has the right colours with %j", (props, background, caption) => {
  render(<VimoButton testID="button" label="go" {...props} />);
  expect(look()).toEqual([background, caption]);
});

test("is darker while it's pressed", async () => {
  render(<VimoButton testID="button" label="go" />);
  fireEvent.mouseDown(screen.getByTestId("button"), { buttons: 1 });
  await waitFor(() => expect(look()).toEqual(["rgb(48, 50, 193)", white]));
  fireEvent.mouseUp(screen.getByTestId("button"));
  await waitFor(() => expect(look()).toEqual([blue, white]));
});
