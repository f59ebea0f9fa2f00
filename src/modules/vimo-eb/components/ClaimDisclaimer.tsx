import { useState } from "react";
import { View } from "react-native";
import { t } from "@/framework/texts";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { disclaimerPieces } from "../claim/disclaimer";
import { claimStyles } from "./claimStyles";
import { useClaim } from "./withClaim";

const PREFIX = "UI_EB_MAKE_CLAIM_EXPANSION_";

export function ClaimDisclaimer() {
  const pieces = disclaimerPieces(useClaim());
  const [isExpanded, setIsExpanded] = useState(true);
  const footer = t(`${PREFIX}${isExpanded ? "SHOW_LESS" : "SHOW_ALL"}`);
  return (
    <View style={claimStyles.card}>
      <JovText style={styles.text} numberOfLines={isExpanded ? undefined : 2}>
        {pieces.map(({ key, look, amount = "" }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: one piece comes twice, and none ever moves
          <JovText key={index} style={[styles.text, look && looks[look]]}>
            {t(`${PREFIX}DISCLAIMER_${key}`) + amount}
          </JovText>
        ))}
      </JovText>
      <JovTouchableOpacity
        aria-expanded={isExpanded}
        debounceDisabled
        onPress={() => setIsExpanded(!isExpanded)}
        hitSlop={12}
        style={styles.footer}
      >
        <JovText style={styles.footerText}>{footer}</JovText>
      </JovTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { color: "$textColor", fontSize: "$fontSizeBodyText1", lineHeight: 20 },
  footer: { alignSelf: "flex-end" },
  footerText: { color: "$vimoAppColor", fontSize: "$fontSizeBodyText1", lineHeight: 20, fontWeight: "600" },
});

const looks = { bold: { fontWeight: "600" }, highlight: claimStyles.highlight } as const;
