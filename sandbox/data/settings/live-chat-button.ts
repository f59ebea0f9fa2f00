import { tabs } from "./tabs";

export function chatSettings(origin: string, isForTesters = false) {
  const [more, only] = isForTesters ? ["&tools", "?tools"] : ["", ""];
  return {
    ...tabs("webView"),
    chatbotUrl: { en: `${origin}/chat/en?build=\${buildNumber}${more}`, zh: `${origin}/chat/zh${only}` },
  };
}
