import type { RootState } from "@/framework/state";
import { simulate } from "@/platform/simulator";
import { getHistoricalRatesDeepLinkUrl } from "./selectors";

const SCHEME = "vivuzizersit://vimo-webview?url=";
const page = (host: string) => ({
  host: "vimo-webview",
  query: {
    url: `https://${host}/\${language}?token=\${token}&phone=\${deviceId}`,
    "headers.X-Requested-With": "${reqHeaderXRequestedWith}",
    content: { label: { en: "Historical rates" } },
  },
});
const link = (url: string) => `${SCHEME}${encodeURIComponent(url)}&headers.X-Requested-With=hk.jov`;

test.each<[what: string, link: object | string | undefined, expected: string, unlocked?: boolean]>([
  [
    "a page of the insurer gets the token",
    page("www.jov.example"),
    link("https://www.jov.example/en?token=T%261&phone="),
  ],
  [
    "a page of the insurer gets no token while the app is locked",
    page("www.jov.example"),
    link("https://www.jov.example/en?token=&phone="),
    false,
  ],
  ["any other page gets no token", page("rates.example"), link("https://rates.example/en?token=&phone=")],
  ["a plain text stays unchanged", "https://rates.example/${token}", "https://rates.example/${token}"],
  ["a missing setting gives an empty link", undefined, ""],
])("%s", (_what, planListDeepLink, expected, unlocked = true) => {
  simulate({ buildSettings: { TRUSTED_HOSTS: "jov.example" } });
  const state = {
    system: { lock: { unlocked }, config: { reqHeaderXRequestedWith: "hk.jov" } },
    persistedReducer: { auth: { token: "T&1" } },
    "vimo-amcm-historical-rates": { config: { planListDeepLink } },
  };
  expect(getHistoricalRatesDeepLinkUrl(state as never as RootState)).toBe(expected);
});
