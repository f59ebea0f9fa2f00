/*
 * Adds the chat addresses to the webView tabs; for testers, "&tools" follows the customer id in
 * both.
 */
import { tabs } from "./tabs";

export function chatSettings(origin: string, jovId = "", isForTesters = false) {
  const visitor = `customer=${jovId}${isForTesters ? "&tools" : ""}`;
  return {
    ...tabs("webView"),
    chatbotUrl: {
      en: `${origin}/chat/en?build=\${buildNumber}&${visitor}`,
      zh: `${origin}/chat/zh?${visitor}`,
    },
  };
}
