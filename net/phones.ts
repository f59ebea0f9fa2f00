// Phone numbers of customers and hotlines.
import { openUrl } from "@/platform/links/links";

interface Mobile {
  countryCode: string;
  mobile: string;
}

/** Splits the country code off. Without a known one the number stays whole. */
export function parseMobile(mobile: string): Mobile {
  if (/^86.{11}$/.test(mobile)) return { countryCode: "86", mobile: mobile.slice(2) };
  if (/^1.{10}$/.test(mobile)) return { countryCode: "86", mobile };
  if (/^85[23].{8}$/.test(mobile)) return { countryCode: mobile.slice(0, 3), mobile: mobile.slice(3) };
  return { countryCode: "", mobile };
}

/**
 * As people write it here. The country's code is there for the dialler, unless the number is for calls from abroad
 * ("+852 2519 0000").
 */
export const formatPhoneNumber = (phoneText: string): string =>
  phoneText.replace(/^(\(85[23]\)|85[23]) ?(?=\d{4} ?\d{4}$)/, "");

/** Opens the dialler. Hotlines are shown like "Hotline (852) 2519 0000": the number begins in the brackets. */
export function makeCallHandler(phoneText: string): void {
  const [before = "", inBrackets] = phoneText.replaceAll(" ", "").split("(");
  const number = (inBrackets ?? before).replaceAll(")", "").replace(/^\+/, "");
  openUrl(`tel:+${number}`);
}
