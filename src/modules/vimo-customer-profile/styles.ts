// The look of the My Profile tab: white on a coloured ground.
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

export const styles = StyleSheet.create({
  rootContainer: { flex: 1 },
  container: { flex: 1 },
  loadingContainer: { flex: 1, backgroundColor: "$white" },
  scrollView: { flex: 1 },
  scrollViewContent: { padding: 16 },
  headerRow: { marginBottom: 12, backgroundColor: "transparent" },
  logoutBtn: {
    alignItems: "center",
    marginBottom: 16,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 2,
    borderRadius: 20,
    borderColor: "$white",
  },
  logoutBtnLabel: { color: "$white", fontWeight: "600", lineHeight: 20, textAlign: "center" },
});
