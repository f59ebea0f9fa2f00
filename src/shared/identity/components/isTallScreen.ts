import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

/** True if the screen has room for larger text. Small phones only just have room for the PIN page. */
export const isTallScreen = StyleSheet.value("$deviceHeight") >= 700;
