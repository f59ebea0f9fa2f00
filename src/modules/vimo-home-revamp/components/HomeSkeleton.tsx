import { chunk } from "es-toolkit/array/chunk";
import { range } from "es-toolkit/math/range";
import { View } from "react-native";
import { useSelector } from "react-redux";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { LoadingSkeleton } from "@/vimo-mobile-stylesheet/LoadingSkeleton";
import { VimoCard } from "@/vimo-mobile-stylesheet/VimoCard";
import { getIconCount } from "./serviceIcons";

const Bar = ({ width }: { width: number }) => <LoadingSkeleton greyNumber="140" width={width} height={12} />;

const Icon = () => (
  <View style={styles.icon}>
    <LoadingSkeleton greyNumber="140" width={40} height={40} style={styles.circle} />
    <Bar width={56} />
  </View>
);

/** Placeholder for the to-do list and the services, until their positions are known. */
export function HomeSkeleton() {
  const lines = chunk(range(useSelector(getIconCount)), 4);
  return (
    <View aria-hidden style={styles.top}>
      <VimoCard style={styles.card}>
        <Bar width={96} />
        <Bar width={240} />
        <Bar width={180} />
      </VimoCard>
      {lines.length > 0 && <Bar width={112} />}
      {lines.map((icons) => (
        <View key={icons[0]} style={styles.icons}>
          {icons.map((icon) => (
            <Icon key={icon} />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  top: { gap: 24 },
  card: { gap: 24, paddingVertical: 20 },
  icons: { flexDirection: "row" },
  icon: { flex: 1, alignItems: "center", gap: 12 },
  circle: { borderRadius: 20 },
});
