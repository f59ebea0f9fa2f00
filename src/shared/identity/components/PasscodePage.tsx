// The layout of all PIN screens: the question, the number of entered digits, and the keys.
import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { type TextKey, t } from "@/framework/texts";
import { AppDefaultBg } from "@/framework/wrappers/AppDefaultBg";
import { LiveRegion } from "@/platform/accessibility/LiveRegion";
import { useScreenAnnouncement } from "@/platform/accessibility/useScreenAnnouncement";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { Spinner } from "@/vimo-mobile-stylesheet/app/Spinner";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { PASSCODE_LENGTH } from "../passcode/passcodeRules";
import { ErrorView } from "./ErrorView";
import { isTallScreen } from "./isTallScreen";
import { NumPad } from "./NumPad";
import "../passcode/spokenTexts";

interface PasscodePageProps {
  /** Shown in the upper right corner. */
  corner?: ReactNode;
  title: string;
  /** Empty lines separate its paragraphs. */
  subtitle: string;
  errors: readonly TextKey[];
  entry: string;
  onEntry(entry: string): void;
  isBusy?: boolean;
  isDisabled?: boolean;
  isPaused?: boolean;
  /** Links and buttons between the dots and the keys, for example for a forgotten PIN. */
  children?: ReactNode;
}

function Dots({ count }: { count: number }) {
  const label = t("UI_SPOKEN_PASSCODE_ENTERED", { count, length: PASSCODE_LENGTH });
  return (
    // An empty entry isn't announced. The error that has emptied it is.
    <LiveRegion role="status" says={count > 0 ? label : ""} accessible accessibilityLabel={label} style={styles.dots}>
      {Array.from({ length: PASSCODE_LENGTH }, (_, index) => index).map((index) => (
        <View key={index} style={[styles.dot, index < count && styles.filled]} />
      ))}
    </LiveRegion>
  );
}

export function PasscodePage(props: PasscodePageProps) {
  const { corner, title, subtitle, errors, entry, onEntry, isBusy, isDisabled, isPaused, children } = props;
  const { top, bottom } = useSafeAreaInsets();
  // The next question shows on the same screen, so screen readers have to announce it.
  useScreenAnnouncement(title);
  return (
    <View style={styles.page}>
      <AppDefaultBg />
      <View style={[styles.content, { paddingTop: top, paddingBottom: Math.max(bottom, 16) }]}>
        {corner ? <View style={[styles.corner, { top }]}>{corner}</View> : null}
        <ScrollView style={styles.scroll} contentContainerStyle={styles.upper} alwaysBounceVertical={false}>
          {title !== "" && (
            <JovText role="heading" style={[styles.title, corner && !isTallScreen ? styles.besideCorner : null]}>
              {title}
            </JovText>
          )}
          {subtitle.split("\n\n").map((paragraph, index) => (
            <JovText key={paragraph} style={index ? styles.explanation : styles.subtitle}>
              {paragraph}
            </JovText>
          ))}
          <View style={styles.outcome}>
            {isBusy ? <Spinner size="small" type="section" /> : <ErrorView errors={errors.map((key) => t(key))} />}
          </View>
          <Dots count={entry.length} />
          {children}
        </ScrollView>
        <NumPad passcode={entry} disabled={isDisabled} paused={isPaused} onPasscodeChange={onEntry} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flex: 1, alignItems: "center", paddingHorizontal: 16 },
  corner: { position: "absolute", right: 4, zIndex: 1 },
  // Shrinks only when the keys have their minimum height.
  scroll: { alignSelf: "stretch", flexGrow: 1, flexShrink: 0.001 },
  upper: { flexGrow: 1, alignItems: "center", justifyContent: "center", paddingBottom: 6 },
  title: {
    color: "$white",
    fontSize: isTallScreen ? "$fontSizeH2" : "$fontSizeH3",
    fontWeight: "600",
    lineHeight: isTallScreen ? 30 : 24,
    textAlign: "center",
  },
  besideCorner: { marginHorizontal: 40 },
  subtitle: { marginTop: 8, color: "$white", lineHeight: 20, textAlign: "center" },
  explanation: { marginTop: 8, color: "$white", fontSize: 14, lineHeight: 20, textAlign: "center" },
  // Leaves room for two lines of errors, so that nothing moves when they appear.
  outcome: { minHeight: 64, alignItems: "center", justifyContent: "center" },
  dots: { flexDirection: "row", gap: 20, marginBottom: 16 },
  dot: { width: 14, height: 14, borderWidth: 1.5, borderRadius: 7, borderColor: "white" },
  filled: { backgroundColor: "white" },
});
