// What a customer enters to be called back: where it starts, and what is wrong with it.
import { parseMobile } from "@/net/phones";

export interface LeadValues {
  name: string;
  email: string;
  countryCode: string;
  mobile: string;
  preferredContactTime: string;
}

export type LeadField = keyof LeadValues;

export const COUNTRY_CODES = ["+852", "+86", "+853"];
const CHINA = "+86";

/** By what the service calls them. Their texts hang on these names. */
export const CONTACT_TIMES = ["Any Time", "In the Morning", "Lunch Time", "In the Afternoon"];
const ANY_TIME = "Any Time";

export function contactTimeText(contactTime: string): string {
  const known = CONTACT_TIMES.includes(contactTime) ? contactTime : ANY_TIME;
  return `MEET_OUR_CONSULTANT_PREFERRED_CONTACT_TIME_${known.toUpperCase().replaceAll(" ", "_")}`;
}

/** Customers sign in with their e-mail address, their number, or a name that says nothing of either. */
export function initialValues(loginId: string): LeadValues {
  const isNumber = /^\d+$/.test(loginId);
  const { countryCode, mobile } = parseMobile(isNumber ? loginId : "");
  return {
    name: "",
    email: loginId.includes("@") ? loginId.toLowerCase() : "",
    countryCode: countryCode ? `+${countryCode}` : "+852",
    mobile,
    preferredContactTime: ANY_TIME,
  };
}

export const isChinese = (countryCode: string): boolean => countryCode === CHINA;

/**
 * The digits of what was typed or pasted, and no more than a number has. One that is too long already, as after another
 * country was chosen, only gets shorter.
 */
export function enterMobile({ countryCode, mobile }: LeadValues, text: string): string {
  const longest = isChinese(countryCode) ? 11 : 8;
  return text.replace(/\D/g, "").slice(0, Math.max(longest, mobile.length));
}

/** With the country code, and without its "+". */
export function isValidPhoneNumber(digits: string): boolean {
  if (!/^\d*$/.test(digits)) return false;
  if (digits.startsWith("86")) return digits.length === 13;
  return /^85[23]/.test(digits) && digits.length === 11;
}

function mobileError({ countryCode, mobile }: LeadValues): string | undefined {
  if (!mobile) return "MEET_OUR_CONSULTANT_MOBILE_FIELD_MISSING_ERROR";
  if (isValidPhoneNumber(countryCode.slice(1) + mobile)) return undefined;
  return isChinese(countryCode)
    ? "MEET_OUR_CONSULTANT_MOBILE_FIELD_INVALID_FORMAT_CN_ERROR"
    : "MEET_OUR_CONSULTANT_MOBILE_FIELD_INVALID_FORMAT_HK_MA_ERROR";
}

/** Names the texts of what is wrong. */
export function validate(values: LeadValues): Partial<Record<LeadField, string>> {
  const mobile = mobileError(values);
  return {
    ...(!values.name.trim() && { name: "MEET_OUR_CONSULTANT_NAME_FIELD_MISSING_ERROR" }),
    ...(mobile && { mobile }),
  };
}
