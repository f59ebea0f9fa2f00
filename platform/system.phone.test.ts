// Tests the services that exchange data with the system, with the phones' code.
import { calls, emit } from "@/scripts/phone/native";
import { connect, HOST } from "@/scripts/phone/requests";
import { testServices } from "@/scripts/phone/testServices";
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

test("the telemetry package works on phones", async () => {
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

/** Resolves with the values that a listener receives during `happen` and in the turn after it. */
async function collect<T>(listen: (receive: (value: T) => void) => () => void, happen: () => unknown): Promise<T[]> {
  const values: T[] = [];
  const stop = listen((value) => values.push(value));
  await happen();
  await new Promise((resolve) => setTimeout(resolve));
  stop();
  return values;
}

testServices({
  backgroundTime: [
    {
      when: "work may finish in the background",
      async call() {
        await withBackgroundTime(async () => undefined);
        await withBackgroundTime(() => Promise.reject(new Error("No server"))).catch(() => undefined);
        return calls().map(([name]) => name);
      },
      // "end" must follow a failure, too: iOS kills apps that don't return their background time.
      returns: ["BackgroundTime.begin", "BackgroundTime.end", "BackgroundTime.begin", "BackgroundTime.end"],
    },
  ],
  appState: [
    {
      when: "the app goes to the background and comes back",
      call: async () => [
        appState(),
        await collect(onAppState, () => {
          for (const app_state of ["inactive", "background", "active"]) emit("appStateDidChange", { app_state });
        }),
        appState(),
      ],
      returns: ["active", ["inactive", "background", "active"], "active"],
    },
  ],
  back: [
    {
      when: "the newest handler is called first, and each one is removed alone",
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
      returns: ["newest", "shared", "shared", "newest"],
      nativeCalls: [["DeviceEventManager.invokeDefaultBackPressHandler"]],
    },
    {
      when: "the app leaves itself",
      on: "android",
      call: exitApp,
      nativeCalls: [["DeviceEventManager.invokeDefaultBackPressHandler"]],
    },
  ],
  buildSettings: [
    {
      when: "some settings have no value",
      call: () => ["APP_VERSION_ENV", "URL_APP_INFO_API", "unknown", "constructor"].map(buildSetting),
      returns: ["LOCAL", `${HOST}/api/app-info`, "", ""],
    },
  ],
  device: [
    {
      when: "the phone is an iPhone",
      on: "ios",
      call: readDevice,
      returns: expect.objectContaining({ uniqueId: "vendor-id", deviceId: "iPhone15,4", systemVersion: "18.1" }),
    },
    {
      when: "the phone runs Android",
      on: "android",
      call: readDevice,
      returns: expect.objectContaining({ uniqueId: "android-id", deviceId: "tokay", readableVersion: "1.2.3.45" }),
    },
    {
      when: "the user agent is the web view's",
      call: async () => (await readDevice()).userAgent,
      returns: "Mozilla/5.0 (the phone's web view)",
    },
    {
      when: "the system is updating its web view, which has no user agent then",
      on: "android",
      phone: { "WebViews.getUserAgent": new Error("Failed to load WebView provider") },
      call: async () => (await readDevice()).userAgent,
      returns: "Dalvik/2.1.0",
    },
    { when: "the app's id is read", call: () => app.id, returns: "hk.jov.vimo.sit" },
  ],
  dynamicLinks: [
    {
      when: "a dynamic link has launched the app",
      phone: { [`${LINKS}.getInitialURL`]: DYNAMIC },
      call: initialDynamicLink,
      returns: { url: DYNAMIC },
    },
    {
      when: "other links launch the app or arrive",
      phone: { [`${LINKS}.getInitialURL`]: OWN },
      call: async () => [
        await initialDynamicLink(),
        await collect(onDynamicLink, () => {
          for (const url of [OWN, DYNAMIC]) emit("url", { url });
        }),
      ],
      returns: [null, [{ url: DYNAMIC }]],
    },
  ],
  http: [
    {
      when: "an error status resolves, and the response can be read twice",
      async call() {
        connect(
          (_url, { method }) => new Response(`{"asked":"${method}"}`, { status: 401, headers: { "X-Why": "old" } }),
        );
        const reply = await request(`${HOST}/a`, { method: "POST", headers: { a: "b" }, body: "{}" });
        return [reply.status, reply.headers["x-why"], reply.url, await reply.json(), await reply.text()];
      },
      returns: [401, "old", `${HOST}/a`, { asked: "POST" }, '{"asked":"POST"}'],
    },
    {
      when: "there is no connection",
      call: () => request(`${HOST}/a`).catch((error: object) => [error instanceof Error, Object.keys(error)]),
      returns: [true, []],
    },
    {
      when: "a request is aborted before the whole response has arrived",
      on: "ios",
      call() {
        connect(() => new Response(new ReadableStream()));
        const tooLate = new AbortController();
        setTimeout(() => tooLate.abort(), 10);
        return request(`${HOST}/a`, { signal: tooLate.signal });
      },
      returns: new Error("Fetch request has been canceled"),
    },
  ],
  keyboard: [
    {
      when: "the keyboard opens and closes",
      call: () =>
        collect(onKeyboard, () => {
          emit(isIos ? "keyboardWillShow" : "keyboardDidShow", { endCoordinates: { height: 300 } });
          emit(isIos ? "keyboardWillHide" : "keyboardDidHide", { endCoordinates: { height: 300 } });
        }),
      returns: [300, 0],
    },
  ],
  inAppBrowser: [
    {
      when: "a sign-in ends at the given address",
      on: "ios",
      call: () => openInAppBrowser("https://partner.example/sign-in", "https://partner.example/done"),
      nativeCalls: [
        [
          "ExpoWebBrowser.openAuthSessionAsync",
          "https://partner.example/sign-in",
          "https://partner.example/done",
          expect.anything(),
        ],
      ],
    },
    {
      when: "the customer closes the browser",
      on: "android",
      call: () => openInAppBrowser("https://partner.example/sign-in", "https://partner.example/done"),
      nativeCalls: [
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
      returns: new Error("No browser"),
    },
  ],
  links: [
    {
      when: "a link opens another app",
      call: () => openUrl("tel:+85225190000"),
      nativeCalls: [[`${LINKS}.openURL`, "tel:+85225190000"]],
    },
    {
      when: "no app can open the link",
      phone: { [`${LINKS}.openURL`]: new Error("No Activity found"), [`${LINKS}.canOpenURL`]: false },
      call: async () => [
        await canOpenUrl("vava://a"),
        await openUrl("vava://a").catch((error: Error) => error.message),
      ],
      returns: [false, "No Activity found"],
    },
    {
      when: "the system doesn't say if an app can open the link",
      phone: { [`${LINKS}.canOpenURL`]: new Error("not declared") },
      call: () => canOpenUrl("vava://a"),
      returns: false,
    },
    {
      when: "the app's page in the system settings opens",
      call: openSettings,
      nativeCalls: [[`${LINKS}.openSettings`]],
    },
    {
      when: "the app's own links may contain secrets, and never reach the system",
      call: () => collect<Link>(onLink, () => openUrl(OWN)),
      returns: [{ url: OWN, origin: "app" }],
      nativeCalls: [],
    },
    {
      when: "links from outside launch the app, or arrive while it runs",
      phone: { [`${LINKS}.getInitialURL`]: "vivuzizersit://first" },
      async call() {
        readLaunchingLink();
        return collect<Link>(onLink, async () => {
          await new Promise((resolve) => setTimeout(resolve));
          for (const url of [OWN, DYNAMIC]) emit("url", { url });
        });
      },
      returns: [
        { url: "vivuzizersit://first", origin: "outside" },
        { url: OWN, origin: "outside" },
      ],
    },
    {
      when: "a link brings the app to the front, and is delivered once it's there",
      async call() {
        emit("appStateDidChange", { app_state: "background" });
        return collect<unknown>(
          (receive) => {
            const ends = [
              onLink(({ url }) => receive(url)),
              onDynamicLink(({ url }) => receive(url)),
              onAppState(receive),
            ];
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
      returns: ["active", DYNAMIC, OWN],
    },
  ],
  network: [
    {
      when: "the system knows little about the network",
      phone: {
        "RNCNetInfo.getCurrentState": { type: "unknown", isConnected: null, isInternetReachable: null, details: null },
      },
      call: network,
      returns: { type: "unknown", isConnected: true, isInternetReachable: false, ipAddress: "", carrier: "" },
    },
    {
      when: "the phone changes from Wi-Fi to mobile data",
      async call() {
        const details = { ipAddress: "10.0.0.2", carrier: "csl" };
        const mobile = { type: "cellular", isConnected: true, isInternetReachable: true, details };
        const { type } = await network();
        const states = await collect(onNetwork, () => emit("netInfo.networkStatusDidChange", mobile));
        return [type, states.at(-1)];
      },
      returns: [
        "wifi",
        { type: "cellular", isConnected: true, isInternetReachable: true, ipAddress: "10.0.0.2", carrier: "csl" },
      ],
    },
  ],
  os: [
    {
      when: "the system's values are read",
      call: () => ({
        system: [os(), androidApiLevel(), locale(), decimalSign(), fontScale()],
        window: [windowSize(), initialInsets().bottom, statusBarHeight()],
      }),
      returns: {
        system: [process.env.EXPO_OS, isIos ? 0 : 35, "en-HK", ",", 1.2],
        window: [{ width: 390, height: 844 }, isIos ? 34 : 16, isIos ? 47 : 24],
      },
    },
  ],
  snapshots: [
    {
      when: "Android may have opened another window, so each start protects it",
      on: "android",
      call() {
        protectSnapshots();
        protectSnapshots();
      },
      nativeCalls: [["ExpoScreenCapture.preventScreenCapture"], ["ExpoScreenCapture.preventScreenCapture"]],
    },
    {
      when: "the app starts twice, and iOS protects it once",
      on: "ios",
      call() {
        protectSnapshots();
        protectSnapshots();
      },
      nativeCalls: [["ExpoScreenCapture.enableAppSwitcherProtection", 1]],
    },
  ],
  statusBar: [
    {
      when: "one screen sets a light status bar, and another one hides it",
      call() {
        setStatusBar({ style: "light" });
        setStatusBar({ visible: false });
      },
      nativeCalls: isIos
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
