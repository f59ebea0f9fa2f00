// Styles that the steps of a claim share.
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

export const claimStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "#f4f5fa" },
  /** Leaves room for the chat button, which floats over the lower edge. */
  content: { flexGrow: 1, padding: 16, paddingBottom: 56, gap: 16 },
  card: { padding: 16, gap: 16, borderRadius: 8, backgroundColor: "$white" },
  heading: { color: "$textColor", fontSize: "$fontSizeH3", lineHeight: 26, fontWeight: "600" },
  label: { color: "$textColor", fontSize: "$fontSizeBodyText2", lineHeight: 22, fontWeight: "600" },
  text: { color: "$textColor", fontSize: "$fontSizeBodyText2", lineHeight: 22 },
  hint: { color: "#696869", fontSize: "$fontSizeBodyText1", lineHeight: 20 },
  error: { color: "$errortextColor", fontSize: "$fontSizeCaption2", lineHeight: 17 },
  highlight: { color: "#ec4d33", fontWeight: "600" },
  input: {
    minHeight: 50,
    paddingVertical: 12,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderColor: "$grayBorderColor",
    borderRadius: 8,
    backgroundColor: "$white",
    color: "$textColor",
    fontFamily: "$fontFamilyRegular",
    fontSize: "$fontSizeBodyText2",
  },
});
