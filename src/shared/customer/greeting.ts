import { useEffect, useState } from "react";
import { t } from "@/framework/texts";

const MINUTE_MS = 60_000;

/** Returns the text key of the greeting for the current time on the phone. */
export function getGreetingMessageKey() {
  const hour = new Date().getHours();
  if (hour >= 5 && hour < 12) return "UI_HEADER_GOOD_MORNING";
  return hour >= 12 && hour < 18 ? "UI_HEADER_GOOD_AFTERNOON" : "UI_HEADER_GOOD_EVENING";
}

export const getGreetingMessage = (): string => t(getGreetingMessageKey());

/** Renders the component again when the greeting changes, for example at noon. */
export function useGreetingUpdates(): void {
  const [, setKey] = useState(getGreetingMessageKey);
  useEffect(() => {
    const timer = setInterval(() => setKey(getGreetingMessageKey()), MINUTE_MS);
    return () => clearInterval(timer);
  }, []);
}
