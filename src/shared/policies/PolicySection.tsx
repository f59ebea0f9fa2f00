import type { ReactNode } from "react";
import { Image, View } from "react-native";
import { assetsMapping } from "@/src/utils/assets/assetsMapping";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { policyCardStyles } from "./policyCardStyles";
import type { Policy } from "./policyTypes";

interface Props {
  /** All policies of the group, including those without a card. The title shows their number. */
  cards: readonly Policy[];
  title: string;
  children?: ReactNode;
}

/** A group of cards under its title. */
export function PolicySection({ cards, title, children }: Props) {
  const [first] = cards;
  if (!first) return null;
  const picture = first.icon ? assetsMapping.get(first.icon) : undefined;
  return (
    <View style={policyCardStyles.withMarginTop}>
      <View style={[policyCardStyles.titleInfo, styles.row]}>
        {picture && <Image source={picture} style={styles.icon} accessible={false} />}
        <JovText role="heading" style={[policyCardStyles.title, styles.title]}>{`${title} (${cards.length})`}</JovText>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: "center" },
  icon: { width: 16, height: 16, marginRight: 10 },
  title: { flex: 1 },
});
