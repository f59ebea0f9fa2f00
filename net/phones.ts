// Reads, formats and dials phone numbers of customers and hotlines.
import { openUrl } from "@/platform/links/links";

interface Mobile {
  countryCode: string;
  mobile: string;
}

/**
 * Separates the country code. Numbers without a known code stay whole. Those from mainland China get "86", even if they
 * were written without it.
 */
export function parseMobile(mobile: string): Mobile {
  if (/^86.{11}$/.test(mobile)) return { countryCode: "86", mobile: mobile.slice(2) };
  if (/^1.{10}$/.test(mobile)) return { countryCode: "86", mobile };
  if (/^85[23].{8}$/.test(mobile)) return { countryCode: mobile.slice(0, 3), mobile: mobile.slice(3) };
  return { countryCode: "", mobile };
}

/** Removes the country code, which people here don't write. Keeps it after "+", in numbers for calls from abroad. */
export const formatPhoneNumber = (phoneText: string): string =>
  phoneText.replace(/^(\(85[23]\)|85[23]) ?(?=\d{4} ?\d{4}$)/, "");

/** Opens the dialler. Hotlines look like "Hotline (852) 2519 0000", so the number begins inside the brackets. */
export function makeCallHandler(phoneText: string): void {
  const [before = "", inBrackets] = phoneText.replaceAll(" ", "").split("(");
  const number = (inBrackets ?? before).replaceAll(")", "").replace(/^\+/, "");
  openUrl(`tel:+${number}`);
}
