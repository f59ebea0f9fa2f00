import { entryForm } from "./entryForm";

const tokens = { accessToken: "a&b", idToken: "i", refreshToken: "r" };

test.each`
  page                            | policy                                                                     | language | expected
  ${"/consult"}                   | ${{ policyNumber: "12345678", certificateNumber: "01", dependentNo: "2" }} | ${"en"}  | ${["/consult?language=EN", "123456", "01", "2", "EN"]}
  ${"/consult?x=1&token=\u0026y"} | ${{}}                                                                      | ${"zh"}  | ${["/consult?x=1&token=&y&language=ZH", "", "", "", "ZH"]}
`("the form for $page in $language", ({ page, policy, language, expected }) => {
  const form = new URLSearchParams(entryForm(tokens, page, policy, language));
  expect([...form.keys()].slice(0, 3).map((key) => form.get(key))).toEqual(["a&b", "i", "r"]);
  const details = ["policyNumber", "certNumber", "dependentNumber"].map((key) => form.get(`policyDetails[${key}]`));
  expect([form.get("redirectPath"), ...details, form.get("language")]).toEqual(expected);
});
