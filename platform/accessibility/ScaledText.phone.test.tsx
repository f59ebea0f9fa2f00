// Checks the text styles that a phone receives.
import { act, render, screen } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { StyleSheet } from "react-native";
import { emit } from "@/scripts/phone/native";
import { WindowProvider } from "../device/os";
import { ScaledText } from "./ScaledText";

const isAndroid = process.env.EXPO_OS === "android";

const draw = (text: ReactElement) => render(text, { wrapper: WindowProvider });
const setFontScale = (fontScale: number) =>
  act(async () => emit("didUpdateDimensions", { window: { width: 390, height: 844, scale: 3, fontScale } }));
const drawn = (id: string) => StyleSheet.flatten(screen.getByTestId(id).props.style) ?? {};

test("letters and line heights follow the phone's text size, up to the limit", async () => {
  const look = { fontSize: 10, lineHeight: 20 };
  await setFontScale(1);
  draw(
    <>
      <ScaledText testID="capped" maxFontSizeMultiplier={1.5} style={look}>
        <ScaledText testID="nested" style={look} />
      </ScaledText>
      <ScaledText testID="free" style={look} />
      <ScaledText testID="fixed" allowFontScaling={false} style={look} />
      <ScaledText testID="plain" />
    </>,
  );
  await setFontScale(2);
  const sizes = ["capped", "nested", "free", "fixed", "plain"].map((id) => {
    const { fontSize, lineHeight } = drawn(id);
    return [fontSize, lineHeight];
  });
  // iOS scales texts by itself, so the app passes their styles on unchanged.
  const asGiven = [10, 20];
  const ofIphone = [asGiven, asGiven, asGiven, asGiven, [undefined, undefined]];
  expect(sizes).toEqual(isAndroid ? [[15, 30], [15, 30], [20, 40], asGiven, [28, undefined]] : ofIphone);
  expect(screen.getByTestId("capped").props.allowFontScaling !== false).toBe(!isAndroid);
});

test("Android gets the weight of each face, also in nested texts", () => {
  const regular = { fontFamily: "SourceSansPro-Regular" };
  draw(
    <ScaledText testID="heading" style={{ fontFamily: "SourceSansPro-SemiBold" }}>
      <ScaledText testID="remark" style={regular} />
      <ScaledText testID="stress" style={[regular, { fontWeight: "bold" }]} />
    </ScaledText>,
  );
  const weights = ["heading", "remark", "stress"].map((id) => drawn(id).fontWeight);
  // On iOS, the app adds no weights.
  expect(weights).toEqual(isAndroid ? ["600", "400", "bold"] : [undefined, undefined, "bold"]);
});
