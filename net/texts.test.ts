import { calls } from "@/platform/simulator";
import { installErrorToJson } from "./errorToJson";
import { objToFormUrlEncoded } from "./formUrlEncoded";
import { resolveMultiLangStringByLang } from "./multiLanguage";
import { parseCustValue } from "./parseCustValue";
import { formatPhoneNumber, makeCallHandler, parseMobile } from "./phones";
import { stringFormatter } from "./stringFormatter";
import { encodeUrlIfNeed } from "./webAddress";

test("placeholders are replaced literally, one variable after the other", () => {
  const values = { a: "$& ${a} ${b}", b: 1, c: undefined };
  expect(stringFormatter("${a}|${b}|${b}|${c}|${d}", values)).toBe("$& ${a} 1|1|1||${d}");
});

test("values that contain each other's placeholders don't fill the memory", () => {
  const names = Array.from({ length: 20 }, (_, index) => `a${index}`);
  const values = Object.fromEntries(names.map((name, index) => [name, `\${a${index + 1}}`.repeat(10)]));
  const text = "x".repeat(200_000);
  expect(stringFormatter(`${text}\${a0}\${language}`, { ...values, language: "en" })).toBe(`${text}en`);
});

test.each([
  ["Hi ${language}", "Hi zh"],
  [{ en: "Hi", zh: "你好" }, "你好"],
  [{ en: "Hi" }, ""],
  [undefined, ""],
])("%j in Chinese", (value, text) => {
  expect(resolveMultiLangStringByLang(value, "zh")).toBe(text);
});

test("form encoding of records in records", () => {
  expect(
    objToFormUrlEncoded({ "a b": "c&d", n: 1, list: ["x", "y z"], r: { "k[": "v" }, none: {}, absent: undefined }),
  ).toBe("a%20b=c%26d&n=1&list[0]=x&list[1]=y%20z&r[k[]=v");
});

test.each([
  ['{"a":"50%"}', { a: "50%" }],
  [encodeURI('{"a":"50% 你好?&"}'), { a: "50% 你好?&" }],
  [encodeURI('{"a":"%2C"}'), { a: "%2C" }],
])("the customer-state value %s is parsed", (text, value) => {
  expect(parseCustValue(text)).toEqual(value);
});

test("a customer-state value that isn't JSON causes an error", () => {
  expect(() => parseCustValue("%7B")).toThrow();
});

test.each([
  ["8613800000000", "86", "13800000000"],
  ["13800000000", "86", "13800000000"],
  ["85291234567", "852", "91234567"],
  ["85361234567", "853", "61234567"],
  ["91234567", "", "91234567"],
])("the country code of the number %s", (text, countryCode, mobile) => {
  expect(parseMobile(text)).toEqual({ countryCode, mobile });
});

test.each([
  ["(852) 2519 0000", "tel:+85225190000", "2519 0000"],
  ["853 2878 0000", "tel:+85328780000", "2878 0000"],
  ["Hotline (853) 2519 0000 (24h)", "tel:+85325190000", "Hotline (853) 2519 0000 (24h)"],
  // A number for calls from abroad
  ["+852 2519 0000", "tel:+85225190000", "+852 2519 0000"],
])("%s is dialled as %s and shown as %s", (text, number, shown) => {
  expect(formatPhoneNumber(text)).toBe(shown);
  makeCallHandler(text);
  expect(calls("links")).toEqual([expect.objectContaining({ args: expect.arrayContaining([number]) })]);
});

test.each([
  ["https://a.hk/generic/documents/a b/c?.pdf", [], "https://a.hk/generic/documents/a%20b%2Fc%3F.pdf"],
  ["https://a.hk/generic/documents/a b", ["a.hk"], "https://a.hk/generic/documents/a b"],
  ["https://a.hk/a b", [], "https://a.hk/a b"],
])("the document's name in %s is encoded if necessary", (url, skipList, encoded) => {
  expect(encodeUrlIfNeed(url, skipList)).toBe(encoded);
});

test("errors keep their fields when they are written as JSON", () => {
  installErrorToJson();
  const error = Object.assign(new Error("down"), { status: 503 });
  expect(JSON.parse(JSON.stringify({ error }))).toMatchObject({ error: { message: "down", status: 503 } });
});
