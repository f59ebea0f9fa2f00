import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

/** Small phones have just enough room for everything, others take larger letters. */
export const isTall = StyleSheet.value("$deviceHeight") >= 700;
