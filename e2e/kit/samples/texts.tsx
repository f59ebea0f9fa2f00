/*
 * These samples set the same sentence in the text styles, colours and alignments of VimoText, then
 * show JovText weights, a nested link and line breaks in JovAdvText. A VimoText name is a path
 * ending in alignment and colour; the samples vary one part of it and hold the rest, so a
 * difference on screen points to that part.
 */
import { View } from "react-native";
import { JovAdvText, JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { VimoText } from "@/vimo-mobile-stylesheet/VimoText";
import { Dark, pressLogger, type Samples, text } from "../sample";

const policy = () => text("Your policy covers hospital stays worldwide", "您的保單涵蓋全球住院保障");

/**
 * Returns a render function, not elements, so its result can stand directly as a sample. Inside
 * Dark an element is needed, hence the extra call there. The name is the React key and must not
 * repeat within a list.
 */
const named = (names: string[]) => () => (
  <View style={{ gap: 8 }}>
    {names.map((name) => (
      <VimoText key={name} name={name}>
        {policy()}
      </VimoText>
    ))}
  </View>
);

/**
 * Each entry gets "/Left/MineShaft" appended, as in "PageTitle/Left/MineShaft". Some entries
 * contain slashes themselves, so the number of parts in the full name varies.
 */
const styles = [
  "PageTitle",
  "MainTitle_PageTitle",
  "AppMobilePageTitle",
  "SmallModuleTitle/ComplexContent",
  "Title_L/LooseContent",
  "Title_S/LooseContent",
  "Title_XS/LooseContent",
  "BodyTextL/short-paragraph-15em",
  "BodyTextL/normal-12em",
  "BodyTextS/short-paragraph-15em",
  "BodyTextS/normal-12em",
  "Remarks_Error/Loose",
  "Remarks-L",
  "Remarks-S",
  "input/LooseContent",
];
/**
 * Used as the last part of the name, as in "BodyTextS/short-paragraph-15em/Left/Indigo", with
 * style and alignment held fixed.
 */
const colors = ["MineShaft", "Indigo", "DustyGrey", "Error", "Scorpion", "RemarksColor", "Sienna"];

export const samples: Samples = {
  VimoText: {
    "the styles": named(styles.map((style) => `${style}/Left/MineShaft`)),
    "the colours": named(colors.map((color) => `BodyTextS/short-paragraph-15em/Left/${color}`)),
    "centred, right": named(["Center", "Right"].map((side) => `Title_L/LooseContent/${side}/MineShaft`)),
    "white on a dark ground": () => <Dark>{named(["Title_L/LooseContent/Left/White"])()}</Dark>,
    "bold, underlined, another size, one line at most": () => (
      <View style={{ gap: 8 }}>
        {[{ bold: true }, { underline: true }, { size: "caption" as const }, { numberOfLines: 1 }].map((look) => (
          <VimoText key={Object.keys(look)[0]} name="BodyTextS/normal-12em/Left/MineShaft" {...look}>
            {`${policy()}${text(", ", "，")}${policy()}`}
          </VimoText>
        ))}
      </View>
    ),
  },
  JovText: {
    "regular, semibold, bold": () => (
      <View style={{ gap: 8 }}>
        <JovText>{policy()}</JovText>
        <JovText style={{ fontWeight: "600" }}>{policy()}</JovText>
        <JovText style={{ fontWeight: "bold" }}>{policy()}</JovText>
      </View>
    ),
    "with a link": () => (
      <JovText style={{ fontSize: 14, lineHeight: 21 }}>
        {policy()}{" "}
        <JovText
          style={{ fontSize: 14, color: "#494df4" }}
          gaEnabled
          gaText={{ en: "Read more", zh: "閱讀更多" }}
          onPress={pressLogger("link")}
        >
          {text("Read more", "閱讀更多")}
        </JovText>
      </JovText>
    ),
  },
  JovAdvText: {
    "three lines": () => (
      <JovAdvText>
        {text(
          "Mon–Fri 9:00–18:00<br/>Sat 9:00–13:00<br/>Sun closed",
          "星期一至五 9:00–18:00<br/>星期六 9:00–13:00<br/>星期日休息",
        )}
      </JovAdvText>
    ),
  },
};
