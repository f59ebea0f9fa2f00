import { tabs } from "./tabs";

export const chatSettings = (origin: string) => ({
  ...tabs("webView"),
  chatbotUrl: { en: `${origin}/chat/en?build=\${buildNumber}`, zh: `${origin}/chat/zh` },
});
