import { memo } from "react";
import { View } from "react-native";
import { useSelector } from "react-redux";
import { getReminders } from "@/src/shared/customer/selectors";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { Logo } from "@/vimo-mobile-stylesheet/Logo";
import { Greeting } from "./Greeting";
import { GreyTop } from "./GreyTop";
import { MyServices } from "./MyServices";
import { Reminders } from "./Reminders";
import { useReminders } from "./useReminders";

interface Props {
  componentId: string;
  /** Told once everything has its place. */
  onHeight(height: number): void;
}

/** What the screen has for this customer, above what it has for everybody. */
export const TopArea = memo(function TopArea({ componentId, onHeight }: Props) {
  const { reminders, dismiss } = useReminders(componentId);
  const isSaved = useSelector(getReminders) !== null;
  if (!reminders) {
    return (
      <View key="waiting" style={styles.area}>
        <Header />
        {/* What the phone has saved is there within a moment. */}
        {!isSaved && <GreyTop />}
      </View>
    );
  }
  return (
    <View key="known" style={styles.area} onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}>
      <Header />
      <Reminders reminders={reminders} dismiss={dismiss} />
      <MyServices componentId={componentId} />
    </View>
  );
});

const Header = () => (
  <>
    <Logo type="dark" containerStyle={styles.logo} />
    <Greeting />
  </>
);

const styles = StyleSheet.create({
  area: { gap: 20, paddingTop: 12, paddingHorizontal: 16, paddingBottom: 8 },
  logo: { alignItems: "center" },
});
