// Tests the services that exchange data with the system, with the phones' code.
import { calls, emit } from "@/scripts/phone/native";
import { connect, HOST } from "@/scripts/phone/requests";
import { tryServices } from "@/scripts/phone/tryServices";
import { appState, onAppState } from "./device/appState";
import { withBackgroundTime } from "./device/backgroundTime";
import { buildSetting } from "./device/buildSettings";
import { app, readDevice } from "./device/device";
import {
  androidApiLevel,
  decimalSign,
  fontScale,
  initialInsets,
  locale,
  os,
  statusBarHeight,
  windowSize,
} from "./device/os";
import { protectSnapshots } from "./device/snapshots";
import { setStatusBar } from "./device/statusBar";
import { request } from "./http/http";
import { network, onNetwork } from "./http/network";
import { exitApp, onBack } from "./input/back";
import { onKeyboard } from "./input/keyboard";
import { initialDynamicLink, onDynamicLink } from "./links/dynamicLinks";
import { openInAppBrowser } from "./links/inAppBrowser";
import { canOpenUrl, type Link, onLink, openSettings, openUrl, readLaunchingLink } from "./links/links";
import * as telemetry from "./vendors/telemetry";

const OWN = "vivuzizersit://vimo-webview?url=x";
const DYNAMIC = "https://go.jov.example/abc";
const isIos = process.env.EXPO_OS === "ios";
const LINKS = isIos ? "LinkingManager" : "IntentAndroid";

test("the vendor's telemetry runs on phones", async () => {
  const reports = new Promise((resolve) => {
    connect((url, { body }) => {
      resolve([url, JSON.parse(String(body))]);
      return new Response("{}");
    });
  });
  telemetry.start({ instrumentationKey: "1" });
  telemetry.trackEvent("login", { step: "1" });
  telemetry.flush();
  const tags = expect.objectContaining({ "ai.device.osVersion": isIos ? "iOS 18.1" : "Android 15" });
  const data = expect.objectContaining({ baseData: expect.objectContaining({ name: "login" }) });
  expect(await reports).toEqual([`${HOST}/phone/telemetry`, [expect.objectContaining({ tags, data })]]);
});

/** Returns the values that a listener receives during `happen` and in the turn after it. */
async function heard<T>(listen: (hear: (value: T) => void) => () => void, happen: () => unknown): Promise<T[]> {
  const values: T[] = [];
  const stop = listen((value) => values.push(value));
  await happen();
  await new Promise((resolve) => setTimeout(resolve));
  stop();
  return values;
}

tryServices({
  extraTime: [
    {
      when: "the customer may leave while something is on its way",
      async call() {
        await withBackgroundTime(async () => undefined);
        await withBackgroundTime(() => Promise.reject(new Error("No server"))).catch(() => undefined);
        return calls().map(([name]) => name);
      },
      // "end" must follow a failure, too: iOS kills apps that don't return their background time.
      gives: ["ExtraTime.begin", "ExtraTime.end", "ExtraTime.begin", "ExtraTime.end"],
    },
  ],
  appState: [
    {
      when: "the app goes and comes back",
      call: async () => [
        appState(),
        await heard(onAppState, () => {
          for (const app_state of ["inactive", "background", "active"]) emit("appStateDidChange", { app_state });
        }),
        appState(),
      ],
      gives: ["active", ["inactive", "background", "active"], "active"],
    },
  ],
  back: [
    {
      when: "the newest handler is asked first, and nobody's end is another one's",
      on: "android",
      call() {
        const asked: string[] = [];
        const shared = () => asked.push("shared") > 2;
        const ends = [onBack(shared), onBack(shared), onBack(() => asked.push("newest") > 2)];
        emit("hardwareBackPress");
        ends[1]?.();
        emit("hardwareBackPress");
        for (const end of ends) end();
        emit("hardwareBackPress");
        return asked;
      },
      gives: ["newest", "shared", "shared", "newest"],
      asks: [["DeviceEventManager.invokeDefaultBackPressHandler"]],
    },
    {
      when: "the app leaves",
      on: "android",
      call: exitApp,
      asks: [["DeviceEventManager.invokeDefaultBackPressHandler"]],
    },
  ],
  buildSettings: [
    {
      when: "some have no value",
      call: () => ["APP_VERSION_ENV", "URL_APP_INFO_API", "unknown", "constructor"].map(buildSetting),
      gives: ["LOCAL", `${HOST}/api/app-info`, "", ""],
    },
  ],
  device: [
    {
      when: "it's an iPhone",
      on: "ios",
      call: readDevice,
      gives: expect.objectContaining({ uniqueId: "vendor-id", deviceId: "iPhone15,4", systemVersion: "18.1" }),
    },
    {
      when: "it's an Android phone",
      on: "android",
      call: readDevice,
      gives: expect.objectContaining({ uniqueId: "android-id", deviceId: "tokay", readableVersion: "1.2.3.45" }),
    },
    {
      when: "a web page wants to know the browser",
      call: async () => (await readDevice()).userAgent,
      gives: "Mozilla/5.0 (the phone's web view)",
    },
    {
      when: "the system is just updating its web view",
      on: "android",
      phone: { "WebViews.getUserAgent": new Error("Failed to load WebView provider") },
      call: async () => (await readDevice()).userAgent,
      gives: "Dalvik/2.1.0",
    },
    { when: "the app is asked about", call: () => app.id, gives: "hk.jov.vimo.sit" },
  ],
  dynamicLinks: [
    {
      when: "one launched the app",
      phone: { [`${LINKS}.getInitialURL`]: DYNAMIC },
      call: initialDynamicLink,
      gives: { url: DYNAMIC },
    },
    {
      when: "other links launched the app or arrive",
      phone: { [`${LINKS}.getInitialURL`]: OWN },
      call: async () => [
        await initialDynamicLink(),
        await heard(onDynamicLink, () => {
          for (const url of [OWN, DYNAMIC]) emit("url", { url });
        }),
      ],
      gives: [null, [{ url: DYNAMIC }]],
    },
  ],
  http: [
    {
      when: "a refusal is an answer, and can be read again",
      async call() {
        connect(
          (_url, { method }) => new Response(`{"asked":"${method}"}`, { status: 401, headers: { "X-Why": "old" } }),
        );
        const reply = await request(`${HOST}/a`, { method: "POST", headers: { a: "b" }, body: "{}" });
        return [reply.status, reply.headers["x-why"], reply.url, await reply.json(), await reply.text()];
      },
      gives: [401, "old", `${HOST}/a`, { asked: "POST" }, '{"asked":"POST"}'],
    },
    {
      when: "there is no connection",
      call: () => request(`${HOST}/a`).catch((error: object) => [error instanceof Error, Object.keys(error)]),
      gives: [true, []],
    },
    {
      when: "nobody waits any more for the rest of an answer",
      on: "ios",
      call() {
        connect(() => new Response(new ReadableStream()));
        const tooLate = new AbortController();
        setTimeout(() => tooLate.abort(), 10);
        return request(`${HOST}/a`, { signal: tooLate.signal });
      },
      gives: new Error("Fetch request has been canceled"),
    },
  ],
  keyboard: [
    {
      when: "it comes and goes",
      call: () =>
        heard(onKeyboard, () => {
          emit(isIos ? "keyboardWillShow" : "keyboardDidShow", { endCoordinates: { height: 300 } });
          emit(isIos ? "keyboardWillHide" : "keyboardDidHide", { endCoordinates: { height: 300 } });
        }),
      gives: [300, 0],
    },
  ],
  inAppBrowser: [
    {
      when: "a sign-in ends at its address",
      on: "ios",
      call: () => openInAppBrowser("https://partner.example/sign-in", "https://partner.example/done"),
      asks: [
        [
          "ExpoWebBrowser.openAuthSessionAsync",
          "https://partner.example/sign-in",
          "https://partner.example/done",
          expect.anything(),
        ],
      ],
    },
    {
      when: "the customer closes it",
      on: "android",
      call: () => openInAppBrowser("https://partner.example/sign-in", "https://partner.example/done"),
      asks: [
        [
          "ExpoWebBrowser.openBrowserAsync",
          "https://partner.example/sign-in",
          expect.objectContaining({ showTitle: false }),
        ],
      ],
    },
    {
      when: "the phone has no browser",
      phone: {
        "ExpoWebBrowser.openAuthSessionAsync": new Error("No browser"),
        "ExpoWebBrowser.openBrowserAsync": new Error("No browser"),
      },
      call: () => openInAppBrowser("https://partner.example/sign-in"),
      gives: new Error("No browser"),
    },
  ],
  links: [
    {
      when: "one leads out",
      call: () => openUrl("tel:+85225190000"),
      asks: [[`${LINKS}.openURL`, "tel:+85225190000"]],
    },
    {
      when: "no app opens it",
      phone: { [`${LINKS}.openURL`]: new Error("No Activity found"), [`${LINKS}.canOpenURL`]: false },
      call: async () => [
        await canOpenUrl("vava://a"),
        await openUrl("vava://a").catch((error: Error) => error.message),
      ],
      gives: [false, "No Activity found"],
    },
    {
      when: "the system doesn't tell who could open it",
      phone: { [`${LINKS}.canOpenURL`]: new Error("not declared") },
      call: () => canOpenUrl("vava://a"),
      gives: false,
    },
    { when: "the app's page in the settings is asked for", call: openSettings, asks: [[`${LINKS}.openSettings`]] },
    {
      when: "the app opens its own, which may hold secrets",
      call: () => heard<Link>(onLink, () => openUrl(OWN)),
      gives: [{ url: OWN, origin: "app" }],
      asks: [],
    },
    {
      when: "others launch the app and arrive",
      phone: { [`${LINKS}.getInitialURL`]: "vivuzizersit://first" },
      async call() {
        readLaunchingLink();
        return heard<Link>(onLink, async () => {
          await new Promise((resolve) => setTimeout(resolve));
          for (const url of [OWN, DYNAMIC]) emit("url", { url });
        });
      },
      gives: [
        { url: "vivuzizersit://first", origin: "outside" },
        { url: OWN, origin: "outside" },
      ],
    },
    {
      when: "one brings the app back, which hears of the link once it's in front",
      async call() {
        emit("appStateDidChange", { app_state: "background" });
        return heard<unknown>(
          (hear) => {
            const ends = [onLink(({ url }) => hear(url)), onDynamicLink(({ url }) => hear(url)), onAppState(hear)];
            return () => ends.forEach((end) => void end());
          },
          async () => {
            for (const url of [OWN, DYNAMIC]) emit("url", { url });
            await new Promise((resolve) => setTimeout(resolve));
            emit("appStateDidChange", { app_state: "active" });
            await new Promise((resolve) => setTimeout(resolve, 5));
          },
        );
      },
      gives: ["active", DYNAMIC, OWN],
    },
  ],
  network: [
    {
      when: "the phone doesn't know much",
      phone: {
        "RNCNetInfo.getCurrentState": { type: "unknown", isConnected: null, isInternetReachable: null, details: null },
      },
      call: network,
      gives: { type: "unknown", isConnected: true, isInternetReachable: false, ipAddress: "", carrier: "" },
    },
    {
      when: "the phone leaves the house",
      async call() {
        const details = { ipAddress: "10.0.0.2", carrier: "csl" };
        const mobile = { type: "cellular", isConnected: true, isInternetReachable: true, details };
        const { type } = await network();
        const states = await heard(onNetwork, () => emit("netInfo.networkStatusDidChange", mobile));
        return [type, states.at(-1)];
      },
      gives: [
        "wifi",
        { type: "cellular", isConnected: true, isInternetReachable: true, ipAddress: "10.0.0.2", carrier: "csl" },
      ],
    },
  ],
  os: [
    {
      when: "the phone is asked about",
      call: () => ({
        system: [os(), androidApiLevel(), locale(), decimalSign(), fontScale()],
        window: [windowSize(), initialInsets().bottom, statusBarHeight()],
      }),
      gives: {
        system: [process.env.EXPO_OS, isIos ? 0 : 35, "en-HK", ",", 1.2],
        window: [{ width: 390, height: 844 }, isIos ? 34 : 16, isIos ? 47 : 24],
      },
    },
  ],
  snapshots: [
    {
      when: "Android opens another window for the app",
      on: "android",
      call() {
        protectSnapshots();
        protectSnapshots();
      },
      asks: [["ExpoScreenCapture.preventScreenCapture"], ["ExpoScreenCapture.preventScreenCapture"]],
    },
    {
      when: "something comes in front of the app, however often it has started",
      on: "ios",
      call() {
        protectSnapshots();
        protectSnapshots();
      },
      asks: [["ExpoScreenCapture.enableAppSwitcherProtection", 1]],
    },
  ],
  statusBar: [
    {
      when: "a screen wants it white, and another one wants none",
      call() {
        setStatusBar({ style: "light" });
        setStatusBar({ visible: false });
      },
      asks: isIos
        ? [
            ["StatusBarManager.setStyle", "light-content", true],
            ["StatusBarManager.setHidden", true, "fade"],
          ]
        : [
            ["StatusBarManager.setStyle", "light-content"],
            ["StatusBarManager.setHidden", true],
          ],
    },
  ],
});
