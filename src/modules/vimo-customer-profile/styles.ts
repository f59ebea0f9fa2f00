// The styles of the My Profile tab.
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

export const styles = StyleSheet.create({
  rootContainer: { flex: 1 },
  container: { flex: 1 },
  scrollView: { flex: 1 },
  // Leaves room for the chat button, which covers the lower right corner.
  scrollViewContent: { padding: 16, paddingBottom: 48 },
  notice: { marginBottom: 24 },
  logoutBtn: {
    alignSelf: "center",
    width: "60%",
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 2,
    borderRadius: 20,
    borderColor: "$white",
    backgroundColor: "rgba(255, 255, 255, 0.4)",
  },
  logoutBtnLabel: { color: "#00008f", fontWeight: "600", lineHeight: 20, textAlign: "center" },
});
