// Tests the way into the app, from launch to the opened page, with the files for phones.
import { chanTaiMan } from "@/sandbox/data/customers";
import { SIGN_IN_POST } from "@/sandbox/pages/signInPages";
import { createSandbox } from "@/sandbox/server";
import { endProcess } from "@/scripts/phone/appProcess";
import { findVisibleView } from "@/scripts/phone/findVisibleView";
import { emit, simulate } from "@/scripts/phone/native";
import { connect, HOST, type Server } from "@/scripts/phone/requests";
import { SimulatedWebView } from "@/scripts/phone/webView";

// The first run compiles all code for Jest. On a busy machine this takes most of a minute.
const WAIT_MS = 60_000;
jest.setTimeout(4 * WAIT_MS);

const sandbox = createSandbox();
const server: Server = (url, init) => sandbox.request(url, init);

/** Launches the app in a new process, with only what is stored on the phone. */
function launch() {
  endProcess();
  const library: typeof import("@testing-library/react-native/pure") = require("@testing-library/react-native/pure");
  const { AppRoot }: typeof import("./AppRoot") = require("./AppRoot");
  const { act, configure, fireEvent, render, waitFor } = library;
  configure({ asyncUtilTimeout: WAIT_MS });

  const screen = render(<AppRoot />);
  const see = (role: "button" | "heading" | "tab", name: string) =>
    waitFor(() => {
      const found = findVisibleView(screen.getAllByRole(role, { name }));
      if (!found) throw new Error(`No ${role} "${name}" is in front`);
      return found;
    });
  const press = async (name: string) => fireEvent.press(await see("button", name));
  async function enterPasscode(title: string): Promise<void> {
    await see("heading", title);
    for (const digit of "246813") await press(digit);
  }
  const page = new SimulatedWebView(screen, act, server);
  const seePage = (address: string) => waitFor(() => expect(page.address).toContain(address));
  return { see, press, enterPasscode, page, seePage };
}

test("the customer signs in and sets a PIN, and links open after the PIN, even if they launch the app", async () => {
  connect(server);
  const { see, press, enterPasscode, page, seePage } = launch();
  await press("LOGIN / REGISTER");
  await seePage("/sign-in");
  await page.settle();
  await page.submit(SIGN_IN_POST, { loginId: chanTaiMan.loginId, password: chanTaiMan.password });
  await enterPasscode("Create PIN");
  await enterPasscode("Confirm PIN");
  await see("tab", "Home");

  const target = `vimo-webview?url=${encodeURIComponent(`${HOST}/web/en/claims`)}`;
  const url = `vivuzizersit://system/deeplink?mode=login&target=${encodeURIComponent(target)}`;
  simulate({ "ExpoLocalAuthentication.authenticateAsync": { success: false, error: "user_cancel" } });
  const open = launch();
  await open.see("button", "Contact Us");
  emit("url", { url });
  await open.enterPasscode("Login");
  await open.seePage("/web/en/claims");

  // Now the same link launches the app.
  simulate({ [`${process.env.EXPO_OS === "ios" ? "LinkingManager" : "IntentAndroid"}.getInitialURL`]: url });
  const closed = launch();
  await closed.enterPasscode("Login");
  await closed.seePage("/web/en/claims");
});
