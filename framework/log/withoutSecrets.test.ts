import { withoutSecrets } from "./withoutSecrets";

const jwt = "eyJhbGciOiJIUzI1NiJ9.eyJzdWIiOiJKMSJ9.c2ln-bmF0_dXJl";

test.each([
  ["Authorization: Bearer s3cr3t", "Authorization: Bearer XXX"],
  [`It answered ${jwt}.`, "It answered XXX"],
  ["vivuzizer://sign-in?code=s3cr3t&state=4", "vivuzizer://sign-in?code=XXX&state=4"],
  ["https://a.hk/#access_token=s3cr3t&id_token=s3cr3t", "https://a.hk/#access_token=XXX&id_token=XXX"],
  [
    "vimo-webview?url=https%3A%2F%2Fa.hk%3Ftoken%3Ds3cr3t%26page%3D1",
    "vimo-webview?url=https%3A%2F%2Fa.hk%3Ftoken%3DXXX%26page%3D1",
  ],
  ["?target=a%253Fcode%253Ds3cr3t%2526b%253D1", "?target=a%253Fcode%253DXXX%2526b%253D1"],
  ['{"refreshToken":"s3cr3t","expiresIn":900}', '{"refreshToken":"XXX","expiresIn":900}'],
  ['{"body":"{\\"apiKey\\": \\"s3cr3t\\"}"}', '{"body":"{\\"apiKey\\": \\"XXX\\"}"}'],
  ["passcode=123456, password: s3cr3t", "passcode=XXX, password: XXX"],
  // Texts that only look like secrets
  ["Fetch refresh token - start, url: https://a.hk", "Fetch refresh token - start, url: https://a.hk"],
  ['{"status":500,"code":"ERROR04"}', '{"status":500,"code":"ERROR04"}'],
  ["incorrect passcode", "incorrect passcode"],
])("%s", (text, expected) => {
  expect(withoutSecrets(text)).toBe(expected);
});
