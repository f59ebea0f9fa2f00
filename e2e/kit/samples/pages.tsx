/*
 * These samples show a consent checkbox, icon glyphs, policy card styles and the curved header
 * shapes, grouped by component name and then by a sample title that maps to a render function.
 * Nothing renders until the page that lists the samples calls such a function. Only Terms keeps
 * state; the other samples draw fixed content built from the shared glyph list and the title
 * helper.
 */
import { useState } from "react";
import { View } from "react-native";
import { Checkbox } from "@/src/components/Checkbox";
import { CurveContainer } from "@/src/components/CurveContainer";
import { IconsSelector } from "@/src/components/IconsSelector";
import { VimoHeader } from "@/src/components/VimoHeader";
import { policyCardStyles as card } from "@/src/shared/policies/policyCardStyles";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { pressLogger, type Samples, text } from "../sample";

/**
 * Holds the tick itself, since Checkbox receives isChecked and reports changes through onChange.
 * The sentence beside the box is a separate element with no press handler of its own.
 */
function Terms({ isAgreed }: { isAgreed: boolean }) {
  // isAgreed only seeds the state, so passing another value to a mounted row would not change its
  // tick. The two sample rows have the keys "false" and "true", so each keeps its own state.
  const [isChecked, setChecked] = useState(isAgreed);
  // One wording serves both as the label given to Checkbox and as the visible sentence, which
  // keeps the two the same in either language.
  const term = text("I have read the terms and agree to them.", "本人已閱讀並同意有關條款。");
  return (
    <View style={{ flexDirection: "row" }}>
      <Checkbox label={term} isChecked={isChecked} onChange={setChecked} />
      <JovText style={{ flex: 1, fontSize: 14, lineHeight: 21 }}>{term}</JovText>
    </View>
  );
}

/**
 * The last pair differs from the first only in the lower-case "feather" and is the font that
 * doesn't exist. Its key is still unique, because "feathercheck" and "Feathercheck" differ in
 * case. The const assertion keeps each entry a literal pair, so set and name keep their exact
 * types when destructured.
 */
const glyphs = [
  ["Feather", "check"],
  ["MaterialCommunityIcons", "menu-down"],
  ["MaterialCommunityIcons", "delete"],
  ["MaterialIcons", "date-range"],
  ["FontAwesome", "download"],
  ["feather", "check"],
] as const;

const title = () => (
  <JovText style={{ color: "#fff", fontSize: 20, fontWeight: "600", lineHeight: 24, textAlign: "center" }}>
    {text("Ask Vimo", "與Vimo對話")}
  </JovText>
);

export const samples: Samples = {
  Checkbox: {
    "empty and ticked": () => [false, true].map((isAgreed) => <Terms key={String(isAgreed)} isAgreed={isAgreed} />),
  },
  IconsSelector: {
    "five glyphs, and a font that doesn't exist": () => (
      <View style={{ flexDirection: "row", gap: 8 }}>
        {glyphs.map(([set, name]) => (
          <IconsSelector key={set + name} set={set} name={name} style={{ fontSize: 24, color: "#494df4" }} />
        ))}
      </View>
    ),
  },
  policyCardStyles: {
    "an active and a lapsed policy": () =>
      [false, true].map((isLapsed) => (
        <View key={String(isLapsed)} style={card.card}>
          <JovText style={isLapsed ? card.disabledProductId : card.productId}>
            {text("Smart Medical Plus", "智選醫療保障")}
          </JovText>
          <View style={card.policyNoContainer}>
            <JovText style={isLapsed ? card.disabledPolicyNo : card.policyNo}>
              {text("Policy no.", "保單編號")} 501-2345678
            </JovText>
          </View>
        </View>
      )),
  },
  VimoHeader: {
    // The fixed height of 260 with hidden overflow cuts off what the header draws beyond the box,
    // so it can't cover the samples below.
    curved: () => (
      <View style={{ height: 260, overflow: "hidden", marginHorizontal: -16 }}>
        <VimoHeader>
          <View style={{ height: "100%", justifyContent: "center" }}>{title()}</View>
        </VimoHeader>
        <JovText style={{ margin: 16, marginTop: 100 }}>{text("The page goes on here.", "頁面由此開始。")}</JovText>
      </View>
    ),
    "straight, lifted by 96": () => (
      <View style={{ height: 160, overflow: "hidden", marginHorizontal: -16 }}>
        <VimoHeader curve={false} offset={-96}>
          {title()}
        </VimoHeader>
      </View>
    ),
  },
  CurveContainer: {
    "around a section": () => (
      <View style={{ overflow: "hidden", marginHorizontal: -16, paddingTop: 80, paddingBottom: 16 }}>
        <CurveContainer>
          <View style={{ height: 160, padding: 32 }}>
            <JovText style={{ color: "#fff", fontWeight: "600" }} onPress={pressLogger("section")}>
              {text("Health news", "健康資訊")}
            </JovText>
          </View>
        </CurveContainer>
      </View>
    ),
  },
};
