import { mergeTexts } from "@/framework/texts";

const texts = mergeTexts({
  en: { UI_JOV_BLOG_TITLE: "Health News", UI_JOV_BLOG_SEEMORE: "See More", UI_CARD_SECTION_SEEMORE: "See More" },
  zh: { UI_JOV_BLOG_TITLE: "健康資訊", UI_JOV_BLOG_SEEMORE: "顯示更多", UI_CARD_SECTION_SEEMORE: "顯示更多" },
});

declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}
