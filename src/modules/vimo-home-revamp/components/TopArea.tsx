import { memo } from "react";
import { View } from "react-native";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { Logo } from "@/vimo-mobile-stylesheet/Logo";
import { Greeting } from "./Greeting";
import { MyServices } from "./MyServices";
import { Reminders } from "./Reminders";

interface Props {
  componentId: string;
  onHeight(height: number): void;
}

/** What the screen has for this customer, above what it has for everybody. */
export const TopArea = memo(function TopArea({ componentId, onHeight }: Props) {
  return (
    <View style={styles.area} onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}>
      <Logo type="dark" containerStyle={styles.logo} />
      <Greeting />
      <Reminders />
      <MyServices componentId={componentId} />
    </View>
  );
});

const styles = StyleSheet.create({
  area: { gap: 20, paddingTop: 12, paddingHorizontal: 16, paddingBottom: 8 },
  logo: { alignItems: "center" },
});
