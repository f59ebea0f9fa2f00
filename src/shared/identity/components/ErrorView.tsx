import { LiveRegion } from "@/platform/accessibility/LiveRegion";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

/** What was wrong with an entry. Red can't be read on the blue ground, so it has a light one of its own. */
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
