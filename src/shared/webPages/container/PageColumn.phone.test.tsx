import { act, render, screen } from "@testing-library/react-native";
import { StyleSheet, View } from "react-native";
import { WindowProvider } from "@/platform/os";
import { emit } from "@/scripts/phone/native";
import { PageColumn } from "./PageColumn";

const isIos = process.env.EXPO_OS === "ios";

test("a page ends where the keyboard begins", async () => {
  const measure = jest.spyOn(View.prototype as never, "measure" as never);
  measure.mockImplementation(((done: (...frame: number[]) => void) => done(0, 0, 390, 844, 0, 0)) as never);
  render(
    <WindowProvider>
      <PageColumn componentId="Component1" hasKeyboardSpacer={isIos}>
        <View />
      </PageColumn>
    </WindowProvider>,
  );
  const endCoordinates = { screenY: 544, height: 300 };
  await act(async () => emit(isIos ? "keyboardWillShow" : "keyboardDidShow", { endCoordinates }));
  const room = screen.UNSAFE_getAllByType(View).map(({ props }) => StyleSheet.flatten(props.style)?.paddingBottom);
  expect(room).toContain(300);
});
