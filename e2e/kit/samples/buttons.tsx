/*
 * Shows buttons in their sizes, types and variants, headings in five sizes, and a touchable area.
 * `buttons` turns a list of props into the function that the page calls to draw them. Presses are
 * logged at the foot of the page, where two quick presses on the touchable should appear as one.
 */
import { View } from "react-native";
import { Heading } from "@/vimo-mobile-stylesheet/Heading";
import { TouchableOpacity } from "@/vimo-mobile-stylesheet/TouchableOpacity";
import { VimoButton, type VimoButtonProps } from "@/vimo-mobile-stylesheet/VimoButton";
import { VimoText } from "@/vimo-mobile-stylesheet/VimoText";
import { pressLogger, type Samples, text } from "../sample";

const claim = text("Make a claim", "提出索償");
const long = text("Continue with biometric sign-in on this phone", "在此手機上繼續使用生物認證登入並同意有關條款");

/**
 * The look's props come last and replace the defaults, as `label: long` does. The key is made from
 * the props, so two looks in one list must differ in more than a handler, which `JSON.stringify`
 * leaves out.
 */
const buttons = (looks: VimoButtonProps[]) => () => (
  <View style={{ gap: 8, alignItems: "flex-start" }}>
    {looks.map((look) => (
      <VimoButton key={JSON.stringify(look)} label={claim} onPress={pressLogger("button")} {...look} />
    ))}
  </View>
);

export const samples: Samples = {
  VimoButton: {
    "big and small": buttons([{}, { size: "small" }]),
    outlined: buttons([{ type: "outline" }, { type: "outline", size: "small" }]),
    "secondary, filled and outlined": buttons([{ variant: "secondary" }, { variant: "secondary", type: "outline" }]),
    "disabled, which still reports presses": buttons([{ disabled: true }, { disabled: true, type: "outline" }]),
    "as written, full width": buttons([{ allowLowerCase: true, fullWidth: true }]),
    "a long caption": buttons([{ label: long }, { label: long, allowLowerCase: true, size: "small", type: "outline" }]),
  },
  Heading: {
    "the sizes": () =>
      (["pageTitle", "title", "body", "bodySmall", "caption"] as const).map((size) => (
        <Heading key={size} size={size}>
          {text("Your policies", "您的保單")}
        </Heading>
      )),
  },
  TouchableOpacity: {
    "takes a second press only after a second": () => (
      <TouchableOpacity
        onPress={pressLogger("the kit's touchable")}
        style={{ padding: 12, backgroundColor: "#ededfe" }}
      >
        <VimoText name="BodyTextL/normal-12em/Left/MineShaft">{claim}</VimoText>
      </TouchableOpacity>
    ),
  },
};
