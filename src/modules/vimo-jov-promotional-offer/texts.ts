import { mergeTexts } from "@/framework/texts";

const texts = mergeTexts({
  en: {
    UI_HOME_JOV_PROMOTIONAL_OFFER_TITLE: "JOV News and Promotions",
    UI_HOME_JOV_PROMOTIONAL_OFFER_DETAIL_TITLE: "JOV Promotions",
    UI_HOME_JOV_PROMOTIONAL_OFFER_SEEMORE: "See More",
  },
  zh: {
    UI_HOME_JOV_PROMOTIONAL_OFFER_TITLE: "JOV恆曜資訊及推廣",
    UI_HOME_JOV_PROMOTIONAL_OFFER_DETAIL_TITLE: "JOV恆曜推廣活動",
    UI_HOME_JOV_PROMOTIONAL_OFFER_SEEMORE: "顯示更多",
  },
});

declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}
