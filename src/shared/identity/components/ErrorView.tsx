import { LiveRegion } from "@/platform/accessibility/LiveRegion";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

/** Shows what was wrong with an entry. The light background makes the red text readable on the blue screen. */
export function ErrorView({ errors }: { errors: readonly string[] }) {
  if (errors.length === 0) return null;
  return (
    <LiveRegion says={errors.join("\n")} style={styles.box}>
      {errors.map((error) => (
        <JovText key={error} style={styles.text}>
          {error}
        </JovText>
      ))}
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  box: { maxWidth: 288, paddingVertical: 4, paddingHorizontal: 16, borderRadius: 8, backgroundColor: "#fde8ec" },
  text: { color: "$errortextColor", fontSize: 14, fontWeight: "600", lineHeight: 18, textAlign: "center" },
});
