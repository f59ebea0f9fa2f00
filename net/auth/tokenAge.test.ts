import { store } from "@/framework/store/storeIndex";
import { applySettings, startSignedOut } from "@/scripts/requestHelpers";
import { refreshTokenSuccess } from "./tokenActions";
import { tokenExpired, tokenRefreshRequired } from "./tokenAge";

const NOW = "2024-03-05T14:00:00+08:00";

beforeEach(startSignedOut);
afterEach(() => jest.useRealTimers());

test.each([
  { expiresIn: 900, after: 1000, age: 810, expired: false, due: false },
  { expiresIn: 900, after: 1000, age: 811, expired: true, due: true },
  { expiresIn: 900, after: 300, age: 300.9, expired: false, due: false },
  { expiresIn: 900, after: 300, age: 301, expired: false, due: true },
  { expiresIn: 900, after: 300, age: -3600, expired: true, due: true },
  // Unknown lifetime
  { expiresIn: 0, after: 300, age: 300, expired: false, due: false },
  { expiresIn: 0, after: 300, age: 9000, expired: false, due: true },
])(
  "age $age s, lifetime $expiresIn s, renewal after $after s: expired $expired, due $due",
  ({ expiresIn, after, age, expired, due }) => {
    jest.useFakeTimers({ now: Date.parse(NOW) + age * 1000 });
    applySettings({ "vimo-login": { accessToken: { refreshTokenAfter: after } } });
    const record = { token: "t", refreshToken: "r", expiresIn, refreshTokenExpiresIn: 9000, fetchTime: NOW };
    store.dispatch(refreshTokenSuccess(record));
    expect([tokenExpired(), tokenRefreshRequired()]).toEqual([expired, due]);
  },
);

test("without a token, a renewal is due", () => {
  expect(tokenRefreshRequired()).toBe(true);
});
