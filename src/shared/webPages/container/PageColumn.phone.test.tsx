import { act, render, screen } from "@testing-library/react-native";
import { StyleSheet, View } from "react-native";
import { WindowProvider } from "@/platform/device/os";
import { emit } from "@/scripts/phone/native";
import { PageColumn } from "./PageColumn";

const isIos = process.env.EXPO_OS === "ios";

test("room for the keyboard is made once", async () => {
  const measure = jest.spyOn(View.prototype as never, "measure" as never);
  measure.mockImplementation(((done: (...frame: number[]) => void) => done(0, 0, 390, 844, 0, 0)) as never);
  render(
    <WindowProvider>
      <PageColumn componentId="Component1">
        <View />
      </PageColumn>
    </WindowProvider>,
  );
  const endCoordinates = { screenY: 544, height: 300 };
  await act(async () => emit(isIos ? "keyboardWillShow" : "keyboardDidShow", { endCoordinates }));
  const room = screen.UNSAFE_getAllByType(View).map(({ props }) => StyleSheet.flatten(props.style)?.paddingBottom);
  // iOS: the web view makes room for the keyboard itself. If the app did, too, an empty strip would show below the
  // page.
  expect(room.includes(300)).toBe(!isIos);
});
