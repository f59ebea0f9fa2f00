import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

/** The distance between the screen's edge and the texts. */
export const containerPadding = 16;
export const iconWidth = 70;
export const iconMarginRight = 24;

export const blockStyles = StyleSheet.create({
  block: { marginTop: 24 },
  title: { fontSize: 20, lineHeight: 26, fontWeight: "600", color: "#333333", marginBottom: 8 },
  subTitle: { fontSize: 16, lineHeight: 22, fontWeight: "600", color: "#333333" },
  text: { fontSize: 14, lineHeight: 21, color: "#333333" },
  link: { fontSize: 14, lineHeight: 21, fontWeight: "600", color: "$vimoAppColor" },
  row: { flexDirection: "row", alignItems: "center" },
  card: {
    marginTop: 12,
    padding: 16,
    borderRadius: 10,
    backgroundColor: "$white",
    shadowColor: "#000000",
    shadowOpacity: 0.12,
    shadowRadius: 6,
    shadowOffset: { width: 0, height: 2 },
    elevation: 3,
  },
});
