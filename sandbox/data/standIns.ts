// Data for the simulated services of other vendors.

export const remoteParameters = { home_offers: "baseline", chat_greeting: "variant_a", VariantTestID: "variantTestA" };

const questions = {
  EN: { text: "How easy was it to use the app today?", lowest: "Very hard", highest: "Very easy", close: "Not now" },
  "ZH-T": { text: "今天使用本應用程式是否容易？", lowest: "非常困難", highest: "非常容易", close: "稍後再說" },
};

export const surveyQuestion = (language: unknown) => (language === "ZH-T" ? questions["ZH-T"] : questions.EN);
