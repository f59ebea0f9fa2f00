// The values of the lead forms: what they are at first, how input changes them, and which errors they have.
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

/** The keys of the contact times' texts, by the names that the service uses. */
const contactTimes = new Map<string, TextKey>([
  [ANY_TIME, ANY_TIME_TEXT],
  ["In the Morning", "MEET_OUR_CONSULTANT_PREFERRED_CONTACT_TIME_IN_THE_MORNING"],
  ["Lunch Time", "MEET_OUR_CONSULTANT_PREFERRED_CONTACT_TIME_LUNCH_TIME"],
  ["In the Afternoon", "MEET_OUR_CONSULTANT_PREFERRED_CONTACT_TIME_IN_THE_AFTERNOON"],
]);

export const CONTACT_TIMES = [...contactTimes.keys()];

export const getContactTimeKey = (contactTime: string): TextKey => contactTimes.get(contactTime) ?? ANY_TIME_TEXT;

/** Fills in what the login id contains: an e-mail address, a phone number, or neither. */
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

export const isChinaCode = (countryCode: string): boolean => countryCode === CHINA;

/**
 * Returns the maximum length of a number that begins with these digits. It's 8 for local numbers. It's higher if the
 * digits begin with a country code or belong to mainland China: cut off after 8 digits, such a number could be somebody
 * else's local one.
 */
function getMaxLength(countryCode: string, digits: string): number {
  if (digits.startsWith("86")) return 13;
  return isChinaCode(countryCode) || /^(1|85[23])/.test(digits) ? 11 : 8;
}

/**
 * Returns the new values after typing or pasting.
 * - If the text contains a country code, selects that country.
 * - If we don't call that country, keeps the whole text, which then counts as an error. Without the country code, it
 *   could be somebody else's number.
 * - Cuts off all digits beyond the maximum. A number that is too long already, for example because the customer has
 *   changed the country, can only get shorter.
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
  return { mobile: digits.slice(0, Math.max(getMaxLength(countryCode, digits), mobile.length)) };
}

/** `digits` contains the country code, without "+". */
function isValidPhoneNumber(digits: string): boolean {
  if (!/^\d*$/.test(digits)) return false;
  if (digits.startsWith("86")) return digits.length === 13;
  return /^85[23]/.test(digits) && digits.length === 11;
}

function mobileError({ countryCode, mobile }: LeadValues): TextKey | undefined {
  if (!mobile) return "MEET_OUR_CONSULTANT_MOBILE_FIELD_MISSING_ERROR";
  if (isValidPhoneNumber(countryCode.slice(1) + mobile)) return undefined;
  return isChinaCode(countryCode)
    ? "MEET_OUR_CONSULTANT_MOBILE_FIELD_INVALID_FORMAT_CN_ERROR"
    : "MEET_OUR_CONSULTANT_MOBILE_FIELD_INVALID_FORMAT_HK_MA_ERROR";
}

/** Returns the text keys of all errors, by field. */
export function validate(values: LeadValues): Partial<Record<LeadField, TextKey>> {
  const mobile = mobileError(values);
  return {
    ...(!values.name.trim() && { name: "MEET_OUR_CONSULTANT_NAME_FIELD_MISSING_ERROR" }),
    ...(mobile && { mobile }),
  };
}
