import { useState } from "react";
import { Image, type StyleProp, type ViewStyle } from "react-native";
import { t } from "@/framework/texts";
import { useAnnouncement } from "@/platform/accessibility/useAnnouncement";
import { RadioButton } from "@/src/components/RadioButton";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { Spinner } from "@/vimo-mobile-stylesheet/app/Spinner";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { trackerAssetsMapping } from "../trackerAssetsMapping";
import "../texts";

interface Props {
  /** A key of `trackerAssetsMapping`. */
  image: string;
  title: string;
  /** True if the source is connected. */
  checked?: boolean;
  loading?: boolean;
  disable?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress?(): void;
}

/** A row of the settings screen with one source of steps. */
export function TrackerDeviceSection({ image, title, checked, loading, disable, style, onPress }: Props) {
  const picture = trackerAssetsMapping.get(image);
  // Screen readers announce a new connection: the customer comes back from a permission prompt or a partner's page.
  const [wasChecked] = useState(checked);
  useAnnouncement(checked && !wasChecked ? t("UI_SPOKEN_SOURCE_CONNECTED", { source: title }) : "");
  return (
    <JovTouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={checked}
      aria-disabled={disable}
      aria-busy={loading}
      onPress={disable ? undefined : onPress}
      activeOpacity={disable ? 1 : undefined}
      style={[styles.row, style]}
    >
      {loading && !disable ? (
        <Spinner size="small" />
      ) : (
        <RadioButton checked={checked && !disable} style={disable && styles.dimmed} />
      )}
      {picture && <Image source={picture} style={[styles.picture, disable && styles.dimmed]} />}
      <JovText style={[styles.title, disable && styles.dimmed]}>{title}</JovText>
    </JovTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: "$white",
    boxShadow: "0 0 8px rgba(0, 0, 0, 0.08)",
  },
  picture: { width: 28, height: 28 },
  title: { flex: 1, color: "$textColor", lineHeight: 22 },
  dimmed: { opacity: 0.5 },
});
