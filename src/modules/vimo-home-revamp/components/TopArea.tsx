import { memo } from "react";
import { View } from "react-native";
import { useSelector } from "react-redux";
import { windowSize } from "@/platform/device/os";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { Logo } from "@/vimo-mobile-stylesheet/Logo";
import { getReminders } from "../selectors";
import { Greeting } from "./Greeting";
import { HomeSkeleton } from "./HomeSkeleton";
import { MyServices } from "./MyServices";
import { Reminders } from "./Reminders";
import { useReminders } from "./useReminders";

/** Smaller phones get smaller gaps, so that the sheet doesn't cover the services' names. */
const TALL = 600;

interface Props {
  componentId: string;
  /** Called when the to-do list is known, and each time the height changes after that. */
  onHeight(height: number): void;
}

/** The customer's own part of the home screen: greeting, to-do list and services. */
export const TopArea = memo(function TopArea({ componentId, onHeight }: Props) {
  const { reminders, dismiss } = useReminders();
  const isSaved = useSelector(getReminders) !== null;
  const style = [styles.area, windowSize().height < TALL && styles.lowArea];
  if (!reminders) {
    return (
      <View key="waiting" style={style}>
        <Header />
        {/* A saved to-do list shows at once, so it needs no placeholder. */}
        {!isSaved && <HomeSkeleton />}
      </View>
    );
  }
  return (
    <View key="known" style={style} onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}>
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
  lowArea: { gap: 12 },
  logo: { alignItems: "center" },
});
