import { View } from "react-native";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { type MultiLanguageText, resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { AssetPicture } from "@/src/components/AssetPicture";
import type { BuyPlanOption } from "@/src/shared/offers/privilegesTypes";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { PrivilegesPicture } from "./PrivilegesPicture";

interface Props {
  option: BuyPlanOption;
  language: string;
}

/** A plan that the customer can buy. Only the text of the button can be pressed, not the whole card. */
export function BuyPlanCard({ option, language }: Props) {
  const text = (value?: MultiLanguageText) => resolveMultiLangStringByLang(value, language);
  const onPressActionButton = () => openIfPossible(deepLinkFormat(option.deepLink, language), "app");
  return (
    <View style={styles.card}>
      <PrivilegesPicture name={text(option.thumbnail)} style={styles.thumbnail} />
      <View style={styles.texts}>
        <JovText style={styles.title}>{text(option.title)}</JovText>
        <JovText style={styles.description}>{text(option.desc)}</JovText>
        <View style={styles.button}>
          <JovText
            style={styles.label}
            gaEnabled
            gaText={`Choose Plan - ${option.title?.en ?? ""}`}
            onPress={onPressActionButton}
          >
            {text(option.btnText)}
          </JovText>
          <AssetPicture name="/assets/images/blue-arrow-right.png" style={styles.arrow} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    minHeight: 167,
    margin: 16,
    padding: 16,
    borderRadius: 10,
    backgroundColor: "$white",
    shadowColor: "#000000",
    shadowOpacity: 0.12,
    shadowRadius: 6,
    shadowOffset: { width: 0, height: 2 },
    elevation: 3,
  },
  thumbnail: { width: 96, height: 96, marginRight: 16 },
  texts: { flex: 1 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: "600", color: "#333333" },
  description: { marginTop: 4, fontSize: 14, lineHeight: 20, color: "#333333" },
  // The negative margins move the button closer to the card's edges than the texts.
  button: {
    flexGrow: 1,
    flexDirection: "row",
    justifyContent: "flex-end",
    alignItems: "flex-end",
    marginRight: -8,
    marginBottom: -6,
    paddingTop: 8,
  },
  // The margin and the padding enlarge the area for touches. It takes no room in the card.
  label: { margin: -4, padding: 4, fontSize: 14, lineHeight: 20, fontWeight: "600", color: "$vimoAppColor" },
  arrow: { width: 16, height: 16, marginLeft: 4, marginBottom: 2 },
});
