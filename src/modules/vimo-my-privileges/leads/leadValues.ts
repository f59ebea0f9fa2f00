// What a customer enters to be called back: where it starts, and what is wrong with it.
import type { TextKey } from "@/framework/texts";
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

const ANY_TIME = "Any Time";
const ANY_TIME_TEXT = "MEET_OUR_CONSULTANT_PREFERRED_CONTACT_TIME_ANY_TIME";

/** What the service calls them, and the keys of their texts. */
const contactTimes = new Map<string, TextKey>([
  [ANY_TIME, ANY_TIME_TEXT],
  ["In the Morning", "MEET_OUR_CONSULTANT_PREFERRED_CONTACT_TIME_IN_THE_MORNING"],
  ["Lunch Time", "MEET_OUR_CONSULTANT_PREFERRED_CONTACT_TIME_LUNCH_TIME"],
  ["In the Afternoon", "MEET_OUR_CONSULTANT_PREFERRED_CONTACT_TIME_IN_THE_AFTERNOON"],
]);

export const CONTACT_TIMES = [...contactTimes.keys()];

export const contactTimeText = (contactTime: string): TextKey => contactTimes.get(contactTime) ?? ANY_TIME_TEXT;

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

/** The code may come first, or the number of another country. Cut short, either could be a stranger's in this one. */
function longestNumber(countryCode: string, digits: string): number {
  if (digits.startsWith("86")) return 13;
  return isChinese(countryCode) || /^(1|85[23])/.test(digits) ? 11 : 8;
}

/**
 * What was typed or pasted. A number may bring its country; where it's one that we don't call, all of it stays, or what
 * is left could be a stranger's. Others have no more digits than they should, and one that is too long already, as after
 * another country was chosen, only gets shorter.
 */
export function enterMobile({ countryCode, mobile }: LeadValues, text: string): Partial<LeadValues> {
  const digits = text.replace(/\D/g, "");
  if (/^\D*(\+|00)/.test(text)) {
    const whole = digits.replace(/^00/, "");
    const known = COUNTRY_CODES.find((code) => whole.startsWith(code.slice(1)));
    return known ? { countryCode: known, mobile: whole.slice(known.length - 1) } : { mobile: text };
  }
  const known = parseMobile(digits);
  if (known.countryCode) return { countryCode: `+${known.countryCode}`, mobile: known.mobile };
  return { mobile: digits.slice(0, Math.max(longestNumber(countryCode, digits), mobile.length)) };
}

/** With the country code, and without its "+". */
function isValidPhoneNumber(digits: string): boolean {
  if (!/^\d*$/.test(digits)) return false;
  if (digits.startsWith("86")) return digits.length === 13;
  return /^85[23]/.test(digits) && digits.length === 11;
}

function mobileError({ countryCode, mobile }: LeadValues): TextKey | undefined {
  if (!mobile) return "MEET_OUR_CONSULTANT_MOBILE_FIELD_MISSING_ERROR";
  if (isValidPhoneNumber(countryCode.slice(1) + mobile)) return undefined;
  return isChinese(countryCode)
    ? "MEET_OUR_CONSULTANT_MOBILE_FIELD_INVALID_FORMAT_CN_ERROR"
    : "MEET_OUR_CONSULTANT_MOBILE_FIELD_INVALID_FORMAT_HK_MA_ERROR";
}

/** Names the texts of what is wrong. */
export function validate(values: LeadValues): Partial<Record<LeadField, TextKey>> {
  const mobile = mobileError(values);
  return {
    ...(!values.name.trim() && { name: "MEET_OUR_CONSULTANT_NAME_FIELD_MISSING_ERROR" }),
    ...(mobile && { mobile }),
  };
}
