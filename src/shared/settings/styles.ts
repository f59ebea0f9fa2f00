// Styles of the settings screen, also for the rows that other features add to it.
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

export const styles = StyleSheet.create({
  rootContainer: { flex: 1, backgroundColor: "$white" },
  scrollView: { flex: 1 },
  scrollViewContent: { flexGrow: 1, paddingTop: 24, paddingHorizontal: 16 },

  /** Above a card. */
  headerRow: { marginBottom: 8 },
  /** Between two blocks. */
  headerRowSpace: { marginTop: 24 },
  headerRowSpace2: { marginBottom: 16 },
  headerText: { color: "#666666", fontSize: "$fontSizeBodyText1", lineHeight: 20 },
  headerTextSemiBold: { color: "$textColor", fontWeight: "600", lineHeight: 22 },

  /** The card that holds a block's rows. */
  sectionContentView: { borderRadius: 8, backgroundColor: "$white", boxShadow: "0 0 8px rgba(0, 0, 0, 0.08)" },
  sectionRow: {
    minHeight: 56,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingVertical: 16,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: "$borderColor",
  },
  /** The last row of a card. */
  lastRow: { borderBottomWidth: 0 },
  text: { flex: 1, color: "$textColor", lineHeight: 22 },
  sectionValue: { flexShrink: 1, color: "#666666", lineHeight: 22, textAlign: "right" },

  /** A remark below a card. */
  captionRow: { marginTop: 8 },
  captionText: { color: "#666666", fontSize: "$fontSizeCaption1", lineHeight: 18 },

  /** The contacts on the settings screen before the sign-in. */
  contactBlock: { marginBottom: 24, gap: 8 },

  deleteAccountText: { color: "$errortextColor" },
});
