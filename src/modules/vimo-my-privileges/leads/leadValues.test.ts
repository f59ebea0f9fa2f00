import { enterMobile, initialValues, validate } from "./leadValues";

test.each`
  loginId                      | email                        | countryCode | mobile
  ${"Taiman.Chan@Example.com"} | ${"taiman.chan@example.com"} | ${"+852"}   | ${""}
  ${"85251234567"}             | ${""}                        | ${"+852"}   | ${"51234567"}
  ${"85366234567"}             | ${""}                        | ${"+853"}   | ${"66234567"}
  ${"8613912345678"}           | ${""}                        | ${"+86"}    | ${"13912345678"}
  ${"13912345678"}             | ${""}                        | ${"+86"}    | ${"13912345678"}
  ${"chan.taiman"}             | ${""}                        | ${"+852"}   | ${""}
  ${""}                        | ${""}                        | ${"+852"}   | ${""}
`("the login id '$loginId' fills in the e-mail address or phone number that it contains", ({ loginId, ...known }) => {
  expect(initialValues(loginId)).toEqual({ name: "", preferredContactTime: "Any Time", ...known });
});

const MISSING = "MEET_OUR_CONSULTANT_MOBILE_FIELD_MISSING_ERROR";
const WRONG = "MEET_OUR_CONSULTANT_MOBILE_FIELD_INVALID_FORMAT_HK_MA_ERROR";
const WRONG_IN_CHINA = "MEET_OUR_CONSULTANT_MOBILE_FIELD_INVALID_FORMAT_CN_ERROR";

test.each`
  countryCode | mobile           | error
  ${"+852"}   | ${"51234567"}    | ${undefined}
  ${"+852"}   | ${"5123456"}     | ${WRONG}
  ${"+852"}   | ${"13912345678"} | ${WRONG}
  ${"+852"}   | ${""}            | ${MISSING}
  ${"+852"}   | ${"chan.tai"}    | ${WRONG}
  ${"+853"}   | ${"66234567"}    | ${undefined}
  ${"+853"}   | ${"662345678"}   | ${WRONG}
  ${"+86"}    | ${"13912345678"} | ${undefined}
  ${"+86"}    | ${"51234567"}    | ${WRONG_IN_CHINA}
`("the number $countryCode '$mobile' has the error $error", ({ countryCode, mobile, error }) => {
  const values = { ...initialValues(""), name: "Chan Tai Man", countryCode, mobile };
  expect(validate(values)).toEqual(error ? { mobile: error } : {});
  expect(validate({ ...values, name: " " }).name).toBe("MEET_OUR_CONSULTANT_NAME_FIELD_MISSING_ERROR");
});

test.each`
  countryCode | mobile           | text               | entered
  ${"+852"}   | ${""}            | ${"5123 4567"}     | ${"51234567"}
  ${"+852"}   | ${"51234567"}    | ${"512345678"}     | ${"51234567"}
  ${"+86"}    | ${""}            | ${"139-1234-5678"} | ${"13912345678"}
  ${"+852"}   | ${"13912345678"} | ${"139123456789"}  | ${"13912345678"}
  ${"+852"}   | ${"13912345678"} | ${"1391234567"}    | ${"1391234567"}
`("if the number is $countryCode '$mobile', entering '$text' makes it '$entered'", ({ text, entered, ...known }) => {
  expect(enterMobile({ ...initialValues(""), ...known }, text)).toMatchObject({ mobile: entered });
});

test.each`
  chosen    | text                   | countryCode | mobile
  ${"+852"} | ${"+852 5123 4567"}    | ${"+852"}   | ${"51234567"}
  ${"+86"}  | ${"+852 5123 4567"}    | ${"+852"}   | ${"51234567"}
  ${"+852"} | ${"(853) 6612 3456"}   | ${"+853"}   | ${"66123456"}
  ${"+852"} | ${"+86 139 1234 5678"} | ${"+86"}    | ${"13912345678"}
  ${"+86"}  | ${"0085251234567"}     | ${"+852"}   | ${"51234567"}
`("pasting '$text' while $chosen is selected also sets the country code", ({ chosen, text, ...entered }) => {
  expect(enterMobile({ ...initialValues(""), countryCode: chosen }, text)).toEqual(entered);
});

test.each([
  ["+852", "+44 7911 123456"],
  ["+852", "+65 9123 4567"],
  ["+852", "+852 5123 45678"],
  ["+86", "+1 415 555 2671"],
])("while %s is selected, '%s' is an error, and isn't cut to somebody else's number", (countryCode, text) => {
  const values = { ...initialValues(""), name: "Chan Tai Man", countryCode };
  expect(validate({ ...values, ...enterMobile(values, text) })).toHaveProperty("mobile");
});

test.each`
  chosen    | keys               | countryCode | mobile
  ${"+852"} | ${"85251234567"}   | ${"+852"}   | ${"51234567"}
  ${"+852"} | ${"85366123456"}   | ${"+853"}   | ${"66123456"}
  ${"+853"} | ${"13912345678"}   | ${"+86"}    | ${"13912345678"}
  ${"+86"}  | ${"8613912345678"} | ${"+86"}    | ${"13912345678"}
  ${"+852"} | ${"512345678"}     | ${"+852"}   | ${"51234567"}
`("typing '$keys' while $chosen is selected results in $countryCode $mobile", ({ chosen, keys, ...entered }) => {
  let values = { ...initialValues(""), countryCode: chosen };
  for (const key of keys) values = { ...values, ...enterMobile(values, values.mobile + key) };
  expect(values).toMatchObject(entered);
});
