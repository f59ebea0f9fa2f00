import { t } from "@/framework/texts";

/** By the phone's clock, at each call. */
export function getGreetingMessageKey() {
  const hour = new Date().getHours();
  if (hour >= 5 && hour < 12) return "UI_HEADER_GOOD_MORNING";
  return hour >= 12 && hour < 18 ? "UI_HEADER_GOOD_AFTERNOON" : "UI_HEADER_GOOD_EVENING";
}

export const getGreetingMessage = (): string => t(getGreetingMessageKey());
