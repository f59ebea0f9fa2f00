import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { resetForTests } from "@/framework/resetForTests";
import type { Origin } from "@/platform/links/links";
import { isScreenOpen, registerScreen } from "@/platform/navigation/navigation";
import { calls, simulate } from "@/platform/simulator";
import { showWebView } from "./showWebView";

const screen = bindScreenInfo("vimo-webview", "vimoWebView")(() => null);
const EVIL = "https://evil.example/pin";
const OURS = "https://www.jov.example/claims";

beforeEach(() => {
  resetForTests();
  simulate({ buildSettings: { TRUSTED_HOSTS: "jov.example" } });
  window.open = jest.fn();
  registerScreen(screen.screenId, () => screen);
});

test.each<[origin: Origin | undefined, webViewUrl: string | undefined, inBrowser: string | null]>([
  ["outside", EVIL, EVIL],
  ["outside", encodeURIComponent(EVIL), EVIL],
  [undefined, EVIL, EVIL],
  ["outside", OURS, null],
  ["outside", undefined, null],
  ["foreign", EVIL, null],
  ["page", EVIL, null],
  ["app", EVIL, null],
])("a link of origin %s with the address %s opens the phone's browser at %s", async (origin, webViewUrl, inBrowser) => {
  await showWebView("", screen, { webViewUrl, isModal: true, label: "Enter your PIN" }, origin);
  expect(calls("links").map(({ args }) => args[0])).toEqual(inBrowser ? [inBrowser] : []);
  expect(isScreenOpen(screen.screenId)).toBe(!inBrowser);
});
