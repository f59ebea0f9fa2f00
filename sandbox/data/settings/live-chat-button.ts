import { tabs } from "./tabs";

export const chatSettings = (origin: string) => ({
  ...tabs("webView"),
  chatbotUrl: { en: `${origin}/web/en/chat`, zh: `${origin}/web/zh/chat` },
});
