/*
 * Registers the greetings and the network-error texts in English and Chinese. The retry sentence
 * comes in three parts that carry their own spaces, so "Click ", "here " and "to refresh" join
 * without extra ones.
 */
import { mergeTexts } from "@/framework/texts";

const texts = mergeTexts({
  en: {
    UI_HEADER_GOOD_MORNING: "Good Morning",
    UI_HEADER_GOOD_AFTERNOON: "Good Afternoon",
    UI_HEADER_GOOD_EVENING: "Good Evening",
    UI_ERROR_API_ERROR_TITLE: "Network error",
    UI_ERROR_API_ERROR_RETRY_PART_1: "Click ",
    UI_ERROR_API_ERROR_RETRY_PART_2: "here ",
    UI_ERROR_API_ERROR_RETRY_PART_3: "to refresh",
  },
  zh: {
    UI_HEADER_GOOD_MORNING: "早晨",
    UI_HEADER_GOOD_AFTERNOON: "午安",
    UI_HEADER_GOOD_EVENING: "晚安",
    UI_ERROR_API_ERROR_TITLE: "網路錯誤",
    UI_ERROR_API_ERROR_RETRY_PART_1: "請",
    UI_ERROR_API_ERROR_RETRY_PART_2: "按此",
    UI_ERROR_API_ERROR_RETRY_PART_3: "重試",
  },
});

declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}
