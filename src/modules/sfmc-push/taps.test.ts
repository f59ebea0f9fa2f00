// Taps on notifications at different moments, with the app's real store and sagas.
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { createElement } from "react";
import { APP_START_COMPLETED } from "@/framework/actionTypes";
import { navigate } from "@/framework/navigation/navigationService";
import { store } from "@/framework/store/storeIndex";
import { appStart } from "@/framework/system/appActions";
import { beforeLoginRedirect, TARGET_LOGIN, TARGET_PASSCODE } from "@/framework/system/requests";
import { signOut } from "@/net/auth/tokenActions";
import { PanelHost } from "@/platform/host/PanelHost";
import { frontScreen, frontScreenId } from "@/platform/navigation/navigation";
import { emit, simulate } from "@/platform/simulator";
import { connectSandbox, holdResponses } from "@/scripts/connectSandbox";
import { launch, prepare, sent, until, untilSent } from "@/src/modules/main/testApp";
import { localAuthPasscodeSuccess } from "@/src/shared/identity/actions/authActions";
import { createPasscode, HOME, lock, signIn, soon, unlock } from "../vimo-login/testSession";
import { putTncStateRequest } from "../vimo-tnc/actions/tncActions";

const INBOX = "sfmc-push/home";

beforeEach(async () => {
  jest.spyOn(console, "warn").mockImplementation(() => undefined);
  prepare();
  await connectSandbox();
  simulate({ permissions: { notifications: "granted" } });
  await launch();
});
afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

async function tap(): Promise<void> {
  const { unmount } = render(createElement(PanelHost));
  await act(async () => emit({ type: "notification", title: "Claim", text: "It was approved" }));
  fireEvent.click(await screen.findByRole("button", { name: /^Claim/ }));
  unmount();
}

async function enter(loginId?: string): Promise<void> {
  await signIn(loginId);
  await createPasscode();
  await until(HOME);
  await soon();
}

const enterAndLock = () => enter().then(lock);
const press = (target: typeof TARGET_LOGIN | typeof TARGET_PASSCODE) =>
  store.dispatch(beforeLoginRedirect({ componentId: frontScreenId(), target }));

const moments: Record<string, () => unknown> = {
  async "before the sign-in"() {
    await tap();
    await signIn();
    await createPasscode();
  },
  async "on the sign-in page"() {
    press(TARGET_LOGIN);
    await until("vimo-login/login");
    await tap();
    await signIn();
    await createPasscode();
  },
  async "before the PIN is created"() {
    await signIn();
    await until("vimo-login/passcode");
    await tap();
    await createPasscode();
  },
  async "over the terms"() {
    await signIn("wong.kayan");
    await createPasscode();
    await until("vimo-tnc/tnc");
    await tap();
    await soon();
    expect(frontScreen()?.name).toBe("vimo-tnc/tnc");
    store.dispatch(putTncStateRequest({ terms: "Y" }));
  },
  async "on the home screen"() {
    await enter();
    await tap();
  },
  async "on another page"() {
    await enter();
    await navigate(frontScreenId(), { screenId: "vimo-profile/profile" });
    await tap();
  },
  async "while the app locks itself"() {
    await enter();
    store.dispatch(appStart({ useAppConfigFromState: true }));
    await tap();
    await until("system/beforeLogin");
    await unlock();
  },
  async "on the first screen of a locked app"() {
    await enterAndLock();
    await tap();
    await unlock();
  },
  async "in the waiting room"() {
    await enterAndLock();
    const pass = holdResponses("/phone/waitingRoom");
    press(TARGET_PASSCODE);
    await tap();
    pass();
    await until("vimo-login/passcode");
    store.dispatch(localAuthPasscodeSuccess());
  },
  async "on the PIN screen"() {
    await enterAndLock();
    press(TARGET_PASSCODE);
    await until("vimo-login/passcode");
    await tap();
    store.dispatch(localAuthPasscodeSuccess());
  },
};

test.each(Object.entries(moments))(
  "a notification that is tapped %s opens the inbox once, as soon as the customer is in the app",
  async (...row) => {
    const [, play] = row;
    await play();
    await until(INBOX);
    await lock();
    await unlock();
    await until(HOME);
    await soon();
    await soon();
    expect(frontScreen()?.name).toBe(HOME);
  },
);

test("a notification that the last customer has tapped opens nothing for the next one", async () => {
  await enterAndLock();
  await tap();
  const starts = sent(APP_START_COMPLETED).length;
  store.dispatch(signOut());
  await untilSent(APP_START_COMPLETED, starts + 1);
  await enter("waikeung.ng@example.com");
  await soon();
  expect(frontScreen()?.name).toBe(HOME);
});

test("a tap on a notification just before the idle lock keeps the app unlocked", async () => {
  await enter();
  const now = Date.now.bind(Date);
  let later = 298_000;
  jest.spyOn(Date, "now").mockImplementation(() => now() + later);
  await tap();
  await until(INBOX);
  later = 302_000;
  // The lock checks the time once a second.
  await new Promise((resolve) => setTimeout(resolve, 1200));
  expect(frontScreen()?.name).toBe(INBOX);
});
