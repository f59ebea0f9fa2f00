import { calls, simulate } from "@/platform/simulator";
import { openOtherApp } from "./openOtherApp";

const PAY = "wallet://pay?id=1";
const intent = (extras: string) => `intent://pay?id=1#Intent;${extras};end`;
const page = `S.browser_fallback_url=${encodeURIComponent("https://wallet.example/get?a=1")}`;

test.each([
  ["a wallet's link", PAY, [], [PAY]],
  ["the same as pages for Android write it", intent("package=example.wallet;scheme=wallet"), [], [PAY]],
  ["a wallet that isn't there", intent(`scheme=wallet;${page}`), ["wallet"], [PAY, "https://wallet.example/get?a=1"]],
  ["our own app in another one's clothes", intent("scheme=vivuzizersit"), [], ["told"]],
  ["nobody's link", PAY, ["wallet"], [PAY, "told"]],
])("%s", async (_what, url, missingApps, answers) => {
  simulate({ links: { missingApps } });
  jest.spyOn(window, "open").mockReturnValue({} as Window);
  await openOtherApp(url);
  const told = calls("dialogs").map(() => "told");
  expect([...calls("links").map(({ args }) => args[0]), ...told]).toEqual(answers);
});
