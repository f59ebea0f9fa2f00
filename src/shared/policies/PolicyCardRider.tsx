/*
 * Lists a policy's riders below a title, each with its name in the given language and, if there is
 * one, the shared icon. Without riders it renders nothing, so the card doesn't show a title above
 * an empty list.
 */
import { Image, View } from "react-native";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { assetsMapping } from "@/src/utils/assets/assetsMapping";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { policyCardStyles } from "./policyCardStyles";
import type { PolicyRider } from "./policyTypes";

interface Props {
  /**
   * Undefined counts as no riders. Null would skip the default value and fail at `length`, so
   * callers must replace it first.
   */
  policyRiders?: readonly PolicyRider[];
  riderTitle: string;
  /** The key of the icon before each rider. */
  icon?: string;
  language: string;
}

/** The riders of a policy, on its card. */
export function PolicyCardRider({ policyRiders = [], riderTitle, icon, language }: Props) {
  if (policyRiders.length === 0) return null;
  // Looked up once, since all rows share it. If no picture is found, the rows show the name alone.
  const picture = icon ? assetsMapping.get(icon) : undefined;
  return (
    <>
      <JovText style={policyCardStyles.iconText}>{riderTitle}</JovText>
      {policyRiders.map(({ planName }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a policy can have a rider twice
        <View key={index} style={policyCardStyles.riderInfo}>
          {picture && <Image source={picture} style={styles.icon} accessible={false} />}
          <JovText style={[policyCardStyles.riderName, styles.name]}>
            {resolveMultiLangStringByLang(planName, language)}
          </JovText>
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  icon: { width: 16, height: 16 },
  name: { flex: 1 },
});
