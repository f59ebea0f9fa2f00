// Tests the services that ask the customer something or show them something, with the phones' code: biometrics,
// dialogs, sounds, notifications, pictures and documents.
import { Platform } from "react-native";
import { filesOnDisk, writeFile } from "@/scripts/phone/disk";
import { audioPlayer } from "@/scripts/phone/modules";
import { calls, emit, simulate } from "@/scripts/phone/native";
import { testServices } from "@/scripts/phone/testServices";
import { appState } from "./device/appState";
import { authenticate, biometricKind } from "./device/biometrics";
import { copyText } from "./device/clipboard";
import { getPosition } from "./device/getPosition";
import {
  createChannel,
  type NotificationEvent,
  onNotification,
  removeNotifications,
  setBadge,
} from "./device/notifications";
import { checkPermission, readNotificationPermission, requestPermission } from "./device/permissions";
import { alert, choose } from "./dialogs/dialogs";
import { dismissQuestions } from "./dialogs/questions";
import { share, shareTo } from "./dialogs/share";
import * as audio from "./media/audioPlayer";
import { closeDocuments, isDocumentOpen, openDocument } from "./media/documentViewer";
import { choosePdf, choosePicture, recoverPicture, removePickedPictures, takePicture } from "./media/pickers";
import { registerScreen, setRoot } from "./navigation/navigation";
import { folders, readBase64, writeText } from "./storage/files";

const isIos = process.env.EXPO_OS === "ios";

// ---- biometrics ----

const recognise = () => authenticate("Log in", { title: "Login", sensor: "Touch the sensor", cancel: "Not now" });
const refusal = (error: string, name: string, details = "") => ({
  when: `the system returns "${error}"`,
  phone: { "ExpoLocalAuthentication.authenticateAsync": { success: false, error } },
  call: () => recognise().catch(({ name, details }: { name: string; details: string }) => [name, details]),
  returns: [name, details],
});

/**
 * Simulates a phone call during the prompt. Android closes the prompt and reports nothing, so the app has to cancel the
 * request itself.
 */
async function losePrompt(): Promise<unknown> {
  jest.useFakeTimers();
  simulate({
    "ExpoLocalAuthentication.authenticateAsync": () =>
      new Promise((resolve) => {
        simulate({
          "ExpoLocalAuthentication.cancelAuthenticate": () => resolve({ success: false, error: "user_cancel" }),
        });
      }),
  });
  const answer = recognise().catch((error: Error) => error.name);
  const ends = () => {
    jest.runAllTimers();
    return calls("ExpoLocalAuthentication.cancelAuthenticate").length;
  };
  // The prompt opens right after the customer has come back to the app. This event mustn't cancel it.
  emit("appStateFocusChange", true);
  const before = ends();
  emit("appStateDidChange", { app_state: "background" });
  emit("appStateDidChange", { app_state: "active" });
  emit("appStateFocusChange", true);
  const after = ends();
  jest.useRealTimers();
  return [before, after, await answer];
}

// ---- dialogs ----

/** Simulates a press on an alert's button. Android numbers the buttons differently: -1 is the last one. */
const pressed = (index: number, key: number) => ({
  [isIos ? "AlertManager.alertWithArgs" : "DialogManagerAndroid.showAlert"]: isIos
    ? (_alert: object, done: (index: number) => void) => done(index)
    : (_alert: object, _fail: unknown, done: (action: string, key: number) => void) => done("clicked", key),
});

async function askWhetherSure(): Promise<unknown> {
  const answers: string[] = [];
  const index = await alert({
    title: "Sure?",
    buttons: [
      { text: "No", style: "cancel", onPress: () => answers.push("no") },
      { text: "Yes", onPress: () => answers.push("yes") },
    ],
  });
  return [index, ...answers];
}

const askWhere = () =>
  choose({
    items: [
      { id: "camera", label: "Take a picture" },
      { id: "album", label: "Choose one" },
    ],
    cancel: "Cancel",
  });
const chosen = (index: number) => ({
  "ActionSheetManager.showActionSheetWithOptions": (_sheet: object, done: (index: number) => void) => done(index),
});

const turn = () => new Promise((resolve) => setTimeout(resolve));

/** Presses "Yes" after the lock. The app can't close the system's alerts, so it has to ignore the press. */
async function pressAfterLock(): Promise<unknown> {
  let press = () => {};
  const show = isIos ? "AlertManager.alertWithArgs" : "DialogManagerAndroid.showAlert";
  simulate({
    [show]: (...args: ((...answer: unknown[]) => void)[]) => {
      press = () => (isIos ? args[1]?.(1) : args[2]?.("clicked", -1));
    },
  });
  const answer = askWhetherSure();
  dismissQuestions();
  press();
  return answer;
}

/**
 * Shows an alert while another app is in front. Returns how many alerts had opened before the customer came back, how
 * many had opened in the end, and the alert's answer if the app locks.
 */
async function alertBehind(isLocking: boolean): Promise<unknown> {
  const shown = () => calls("DialogManagerAndroid.showAlert").length;
  // React Native only notices changes of the app's state after the first call.
  appState();
  emit("appStateDidChange", { app_state: "background" });
  const answer = alert({ message: "The download has failed" });
  await turn();
  const before = shown();
  emit("appStateDidChange", { app_state: "active" });
  // The lock closes all questions in the same turn in which the app comes back.
  if (isLocking) dismissQuestions();
  await turn();
  return [before, shown(), isLocking && (await answer)];
}

async function leaveSheetToLock(): Promise<unknown> {
  const answer = askWhere();
  dismissQuestions();
  return [await answer, calls("ActionSheetManager.dismissActionSheet").length];
}

// ---- sounds ----

const rain = { id: "rain-en", url: "https://partner.example/rain.mp3", duration: 60, title: "Rain", artist: "Calm" };

async function listen(happen: () => unknown): Promise<unknown> {
  await audio.reset();
  const states: string[] = [];
  const end = audio.onState((state) => states.push(state));
  await audio.add(rain);
  await audio.play();
  await happen();
  end();
  return [...states, (await audio.queue()).length];
}

// ---- notifications ----

/** iOS: a push message has its fields in the trigger, not in the content. */
const message = (target: string) => ({
  request: {
    content: { data: isIos ? null : { target } },
    trigger: isIos ? { type: "push", payload: { target } } : null,
  },
});

/** Emits an event on the native module, where the package listens. */
function emitFromPackage(event: string, content: object): void {
  const modules = globalThis.expo.modules as Record<string, { emit(event: string, content: object): void }>;
  modules.ExpoNotificationsEmitter?.emit(event, content);
}

function openApp(): void {
  registerScreen("home", () => () => null);
  setRoot({ stack: { children: [{ name: "home" }] } });
}

/**
 * Resolves with the events that a new handler receives while one message arrives and another one is tapped. The third
 * message comes after the handler was removed.
 */
async function receiveMessages(then = (_end: () => void) => {}): Promise<NotificationEvent[]> {
  openApp();
  const received: NotificationEvent[] = [];
  const end = onNotification((event) => received.push(event));
  then(end);
  await new Promise((resolve) => setTimeout(resolve));
  emitFromPackage("onDidReceiveNotification", message("came"));
  emitFromPackage("onDidReceiveNotificationResponse", { notification: message("tapped") });
  end();
  emitFromPackage("onDidReceiveNotification", message("late"));
  return received;
}

/**
 * Simulates a tap on a message, which brings the app to the front. Returns the number of events before that, the number
 * after it, and all events, including those of the next handler.
 */
async function comeBack(meanwhile?: "locks itself" | "was closed"): Promise<unknown> {
  if (meanwhile !== "was closed") openApp();
  const received: NotificationEvent[] = [];
  const listen = () => onNotification((event) => received.push(event));
  const end = listen();
  await turn();
  // React Native only notices changes of the app's state after the first call.
  appState();
  emit("appStateDidChange", { app_state: "background" });
  let last: object | null = { notification: message("tapped") };
  simulate({
    "ExpoNotificationsEmitter.getLastNotificationResponse": () => last,
    "ExpoNotificationsEmitter.clearLastNotificationResponse": () => {
      last = null;
    },
  });
  emitFromPackage("onDidReceiveNotificationResponse", { notification: message("tapped") });
  await turn();
  const before = received.length;
  emit("appStateDidChange", { app_state: "active" });
  if (meanwhile === "locks itself") end();
  await turn();
  const inFront = received.length;
  openApp();
  const endNext = listen();
  await turn();
  endNext();
  return [before, inFront, received];
}

const came = { userInteraction: false, data: { target: "came" } };
const tapped = (target: string) => ({ userInteraction: true, data: { target } });

// ---- pictures and documents ----

const BOX = { maxWidth: 1000, maxHeight: 1000 };
/** The cache folder above the customer's, in which packages store their own files. */
const packagesCache = () => folders().cache.replace(/\/customer$/, "");
const ORIGINAL = `file://${packagesCache()}/photo.heic`;
const photo = { uri: ORIGINAL, width: 4000, height: 3000, fileName: "Receipt.heic", mimeType: "image/heic" };

/** Simulates the package that resizes pictures. The saved file lists the old content, the format and the sizes. */
function manipulate(uri: string) {
  const sizes: object[] = [];
  const context = {
    resize(size: object) {
      sizes.push(size);
      return context;
    },
    renderAsync: async () => ({
      width: 4000,
      height: 3000,
      async saveAsync({ format }: { format: string }) {
        const saved = `file://${packagesCache()}/small.${format}`;
        writeFile(saved, `${filesOnDisk()[uri]} as ${format}, ${JSON.stringify(sizes)}`);
        return { uri: saved };
      },
      release: () => undefined,
    }),
    release: () => undefined,
  };
  return context;
}

async function withPhoto(take: typeof takePicture): Promise<unknown> {
  writeFile(ORIGINAL, "a receipt");
  const picked = await take({ ...BOX, base64: true });
  const [asset] = "assets" in picked ? picked.assets : [];
  const left = Object.values(filesOnDisk());
  await removePickedPictures();
  return { name: asset?.fileName, base64: atob(asset?.base64 ?? ""), left, afterwards: filesOnDisk() };
}
const SMALL = 'a receipt as jpeg, [{"width":1000,"height":750}]';

testServices({
  biometrics: [
    { when: "an iPhone recognises faces", on: "ios", call: biometricKind, returns: "FaceID" },
    {
      when: "an iPhone recognises fingerprints",
      on: "ios",
      phone: { "ExpoLocalAuthentication.supportedAuthenticationTypesAsync": [1] },
      call: biometricKind,
      returns: "TouchID",
    },
    {
      when: "the sensor can be fooled with a photo",
      on: "android",
      phone: { "ExpoLocalAuthentication.getEnrolledLevelAsync": 2 },
      call: () => biometricKind().catch((error: Error) => error.name),
      returns: "LAErrorTouchIDNotEnrolled",
    },
    {
      when: "the phone has no sensor",
      phone: { "ExpoLocalAuthentication.hasHardwareAsync": false },
      call: () => biometricKind().catch((error: Error) => error.name),
      returns: "LAErrorTouchIDNotAvailable",
    },
    {
      when: "the customer is recognised, and can't use the phone's passcode instead",
      call: recognise,
      returns: true,
      nativeCalls: [
        [
          "ExpoLocalAuthentication.authenticateAsync",
          expect.objectContaining({
            promptMessage: isIos ? "Log in" : "Login",
            cancelLabel: "Not now",
            disableDeviceFallback: true,
            biometricsSecurityLevel: "strong",
          }),
        ],
      ],
    },
    refusal("user_cancel", "LAErrorUserCancel"),
    refusal("system_cancel", "LAErrorUserCancel"),
    refusal("authentication_failed", "LAErrorAuthenticationFailed"),
    refusal("lockout", "Touch ID Error", "Too many attempts. Try again later."),
    refusal("timeout", "timeout"),
    { when: "a phone call closes the prompt", on: "android", call: losePrompt, returns: [0, 1, "LAErrorUserCancel"] },
  ],
  audioPlayer: [
    {
      when: "a sound loads, plays, and is paused on the lock screen",
      async call() {
        const states = await listen(() => {
          audioPlayer()?.load();
          audioPlayer()?.pause();
        });
        return [states, audioPlayer()?.lockScreen];
      },
      returns: [["loading", "playing", "paused", 1], { title: "Rain", artist: "Calm" }],
      nativeCalls: [
        [
          "ExpoAudio.setAudioModeAsync",
          {
            playsInSilentMode: true,
            shouldPlayInBackground: true,
            interruptionMode: isIos ? "doNotMix" : "mixWithOthers",
          },
        ],
      ],
    },
    {
      when: "two sounds play, and a video may have changed the audio mode between them",
      on: "ios",
      async call() {
        await listen(() => audioPlayer()?.load());
        await listen(() => audioPlayer()?.load());
        return calls("ExpoAudio.setAudioModeAsync").length;
      },
      returns: 2,
    },
    {
      when: "Android refuses to play during a phone call",
      on: "android",
      async call() {
        await listen(() => {
          Object.assign(audioPlayer() ?? {}, { play: () => undefined });
          audioPlayer()?.load();
        });
        return audio.state();
      },
      returns: "paused",
    },
    {
      when: "a sound is removed while it plays",
      async call() {
        await listen(() => audioPlayer()?.load());
        await audio.reset();
        return audioPlayer()?.playing;
      },
      returns: false,
    },
    {
      when: "a sound has ended, and the customer presses play again",
      async call() {
        await listen(() => {
          audioPlayer()?.load();
          audioPlayer()?.finish();
        });
        await audio.play();
        return [audioPlayer()?.currentTime, await audio.state()];
      },
      returns: [0, "playing"],
    },
    {
      when: "a sound can't be loaded",
      call: () => listen(() => audioPlayer()?.load("404")),
      returns: ["loading", "stopped", 0],
    },
  ],
  clipboard: [
    { when: "a text is copied", call: () => copyText("A1"), nativeCalls: [["ExpoClipboard.setStringAsync", "A1", {}]] },
  ],
  notifications: [
    {
      when: "one message arrives, and another one is tapped",
      call: receiveMessages,
      returns: [came, tapped("tapped")],
      nativeCalls: [
        ["ExpoPushTokenManager.getDevicePushTokenAsync"],
        ["ExpoNotificationsEmitter.getLastNotificationResponse"],
        ["ExpoNotificationsEmitter.clearLastNotificationResponse"],
      ],
    },
    { when: "a tap brings the app to the front", call: () => comeBack(), returns: [0, 1, [tapped("tapped")]] },
    {
      when: "a tap brings the app to the front, where it locks",
      call: () => comeBack("locks itself"),
      returns: [0, 0, [tapped("tapped")]],
    },
    {
      when: "a tap opens the app again after it was closed",
      call: () => comeBack("was closed"),
      returns: [0, 0, [tapped("tapped")]],
    },
    {
      when: "a tap launches the app",
      phone: {
        "ExpoNotificationsEmitter.getLastNotificationResponse": () => ({ notification: message("launched") }),
      },
      call: () => receiveMessages(),
      returns: [tapped("launched"), came, tapped("tapped")],
    },
    {
      when: "a second handler replaces the first",
      async call() {
        const replaced: NotificationEvent[] = [];
        onNotification((event) => replaced.push(event));
        return [await receiveMessages(), replaced];
      },
      returns: [[came, tapped("tapped")], []],
    },
    {
      when: "a handler is removed at once, and the tap waits for the next one",
      phone: {
        "ExpoNotificationsEmitter.getLastNotificationResponse": () => ({ notification: message("launched") }),
      },
      call: async () => [
        await receiveMessages((end) => end()),
        calls("ExpoNotificationsEmitter.clearLastNotificationResponse"),
      ],
      returns: [[], []],
    },
    {
      when: "a channel is created",
      on: "android",
      call: () => createChannel({ id: "a", name: "A", description: "All" }),
      nativeCalls: [
        [
          "ExpoNotificationChannelManager.setNotificationChannelAsync",
          "a",
          { name: "A", description: "All", importance: 6, enableVibrate: true },
        ],
      ],
    },
    {
      when: "the badge is set, and then removed with a 0",
      on: "ios",
      call: async () => [await setBadge(3), await setBadge(-1)],
      returns: [true, true],
      nativeCalls: [
        ["ExpoBadgeModule.setBadgeCountAsync", 3],
        ["ExpoBadgeModule.setBadgeCountAsync", 0],
      ],
    },
    { when: "Android has no badge", on: "android", call: () => setBadge(3), returns: true, nativeCalls: [] },
    {
      when: "the customer signs out",
      call: removeNotifications,
      nativeCalls: [
        ["ExpoNotificationsEmitter.clearLastNotificationResponse"],
        ["ExpoNotificationPresenter.dismissAllNotificationsAsync"],
        ["ExpoPushTokenManager.unregisterForNotificationsAsync"],
      ],
    },
  ],
  permissions: [
    {
      when: "nothing was requested yet",
      call: () =>
        Promise.all([
          checkPermission("camera"),
          checkPermission("location"),
          checkPermission("notifications"),
          readNotificationPermission(),
        ]),
      returns: ["denied", "denied", "denied", isIos ? { authorizationStatus: 0 } : { alert: false }],
    },
    {
      when: "the customer allows everything",
      call: () =>
        Promise.all([requestPermission("camera"), requestPermission("location"), requestPermission("notifications")]),
      returns: ["granted", "granted", "granted"],
    },
    {
      when: "the customer has refused permanently",
      phone: { "ExponentImagePicker.requestCameraPermissionsAsync": { granted: false, canAskAgain: false } },
      call: () => requestPermission("camera"),
      returns: "blocked",
    },
    {
      when: "Android 12 allows notifications without a question",
      on: "android",
      async call() {
        const version = jest.replaceProperty(Platform.constants as { Version: number }, "Version", 32);
        const status = await checkPermission("notifications");
        version.restore();
        return status;
      },
      returns: "granted",
    },
  ],
  position: [
    { when: "the customer allows it", call: getPosition, returns: { latitude: 22.28, longitude: 114.16 } },
    {
      when: "the customer allowed it only once, on the day before",
      on: "android",
      phone: { "ExpoLocation.getForegroundPermissionsAsync": { granted: false, canAskAgain: false } },
      call: getPosition,
      returns: { latitude: 22.28, longitude: 114.16 },
      nativeCalls: [
        ["ExpoLocation.getForegroundPermissionsAsync"],
        ["ExpoLocation.requestForegroundPermissionsAsync"],
        ["ExpoLocation.getCurrentPositionAsync", {}],
      ],
    },
    {
      when: "the customer has refused it permanently",
      phone: {
        "ExpoLocation.requestForegroundPermissionsAsync": { granted: false, canAskAgain: false },
        "ExpoLocation.getCurrentPositionAsync": new Error("Not authorized to use location services"),
      },
      call: getPosition,
      returns: new Error("Not authorized to use location services"),
    },
  ],
  dialogs: [
    { when: "an alert's last button is pressed", phone: pressed(1, -1), call: askWhetherSure, returns: [1, "yes"] },
    { when: "an alert's first button is pressed", phone: pressed(0, -2), call: askWhetherSure, returns: [0, "no"] },
    {
      when: "an alert is dismissed",
      on: "android",
      phone: {
        "DialogManagerAndroid.showAlert": (_alert: object, _fail: unknown, done: (action: string) => void) =>
          done("dismissed"),
      },
      call: () => alert({ message: "Saved", cancelable: true }),
      returns: null,
    },
    {
      when: "another app is in front, so the alert waits",
      on: "android",
      call: () => alertBehind(false),
      returns: [0, 1, false],
    },
    {
      when: "another app is in front, and this one locks before the alert opens",
      on: "android",
      call: () => alertBehind(true),
      returns: [0, 0, null],
    },
    { when: "an alert's button is pressed after the lock", call: pressAfterLock, returns: [null] },
    { when: "the app locks while a choice is open", on: "ios", call: leaveSheetToLock, returns: [null, 1] },
    { when: "the customer chooses an item", on: "ios", phone: chosen(1), call: askWhere, returns: "album" },
    { when: "the customer cancels the choice", on: "ios", phone: chosen(2), call: askWhere, returns: null },
  ],
  pickers: [
    {
      when: "a picture is taken",
      phone: {
        "ExponentImagePicker.launchCameraAsync": { canceled: false, assets: [photo] },
        "ExpoImageManipulator.manipulate": manipulate,
      },
      call: () => withPhoto(takePicture),
      returns: { name: "Receipt.jpg", base64: SMALL, left: [SMALL], afterwards: {} },
    },
    {
      when: "an HDR screenshot is chosen, which the album has to convert",
      on: "ios",
      phone: {
        "ExponentImagePicker.launchImageLibraryAsync": async (options: {
          preferredAssetRepresentationMode: string;
        }) => {
          if (options.preferredAssetRepresentationMode !== "compatible")
            throw new Error("Too many bits for each colour");
          return { canceled: false, assets: [photo] };
        },
        "ExpoImageManipulator.manipulate": manipulate,
      },
      call: () => withPhoto(choosePicture),
      returns: { name: "Receipt.jpg", base64: SMALL, left: [SMALL], afterwards: {} },
    },
    {
      when: "the customer refuses the camera",
      phone: { "ExponentImagePicker.requestCameraPermissionsAsync": { granted: false, canAskAgain: true } },
      call: () => takePicture(BOX),
      returns: { errorMessage: "Camera permission not granted" },
      nativeCalls: [["ExponentImagePicker.requestCameraPermissionsAsync"]],
    },
    { when: "the customer chooses no picture", call: () => choosePicture(BOX), returns: { didCancel: true } },
    {
      when: "a picture has its own folder, and stays when the others are deleted",
      phone: {
        "ExponentImagePicker.launchCameraAsync": { canceled: false, assets: [photo] },
        "ExpoImageManipulator.manipulate": manipulate,
      },
      async call() {
        const folder = `${folders().documents}/claims`;
        await withPhoto((options) => takePicture({ ...options, folder }));
        return Object.keys(filesOnDisk()).map((path) => path.startsWith(`file://${folder}/`));
      },
      returns: [true],
    },
    {
      when: "Android has killed the app behind the camera, and returns the photo later",
      on: "android",
      phone: {
        "ExponentImagePicker.getPendingResultAsync": { canceled: false, assets: [photo] },
        "ExpoImageManipulator.manipulate": manipulate,
      },
      call: () => withPhoto(recoverPicture),
      returns: { name: "Receipt.jpg", base64: SMALL, left: [SMALL], afterwards: {} },
    },
    {
      when: "Android has killed the app behind the camera, and only the camera's file is left",
      on: "android",
      phone: { "ExpoImageManipulator.manipulate": manipulate },
      async call() {
        const folder = `${packagesCache()}/ImagePicker`;
        await writeText(`${folder}/empty.jpeg`, "");
        await writeText(`${folder}/photo.jpeg`, "a receipt");
        await writeText(`${folder}/copy.jpeg`, "a rec");
        const answers = [await recoverPicture(BOX), await recoverPicture(BOX)];
        return [answers, Object.values(filesOnDisk())];
      },
      returns: [[{ assets: [expect.objectContaining({ fileName: "photo.jpg" })] }, { didCancel: true }], [SMALL]],
    },
    {
      when: "an old photo that nothing has requested is deleted before the next choice",
      on: "android",
      phone: { "ExponentImagePicker.getPendingResultAsync": { canceled: false, assets: [photo] } },
      async call() {
        writeFile(ORIGINAL, "a receipt");
        return [await choosePicture(BOX), filesOnDisk()];
      },
      returns: [{ didCancel: true }, {}],
    },
    {
      when: "no photo was taken while the app was killed",
      call: () => recoverPicture(BOX),
      returns: { didCancel: true },
    },
    {
      when: "a picture can't be read",
      phone: { "ExponentImagePicker.launchImageLibraryAsync": new Error("Failed to read the picture") },
      call: () => choosePicture(BOX),
      returns: { errorMessage: "Failed to read the picture" },
    },
    {
      when: "the phone has no space for a picture",
      phone: {
        "ExponentImagePicker.launchImageLibraryAsync": new Error("write failed"),
        "ExponentFileSystem.getFreeDiskStorageAsync": 1_000_000,
      },
      call: () => choosePicture(BOX),
      returns: { errorMessage: "No space left on device" },
    },
    {
      when: "a document is chosen",
      async call() {
        const uri = `file://${packagesCache()}/Claim%201.pdf`;
        writeFile(uri, "%PDF");
        simulate({
          "ExpoDocumentPicker.getDocumentAsync": { canceled: false, assets: [{ name: "Claim 1.pdf", uri, size: 4 }] },
        });
        const picked = await choosePdf();
        return [
          picked.name,
          picked.uri.startsWith(`${folders().cache}/documents/`),
          atob(await readBase64(picked.uri)),
        ];
      },
      returns: ["Claim 1.pdf", true, "%PDF"],
    },
    { when: "the customer chooses no document", call: choosePdf, returns: new Error("User cancelled document picker") },
  ],
  share: [
    {
      when: "a text is shared",
      async call() {
        await share({ title: "Vimo", message: "Look at https://a.example", hideCopy: true });
        return calls("RNShare.open")[0]?.[1];
      },
      returns: expect.objectContaining({
        ...(isIos
          ? { activityItemSources: [expect.objectContaining({ linkMetadata: { title: "Vimo" } })] }
          : { title: "Vimo", message: "Look at https://a.example" }),
        excludedActivityTypes: ["com.apple.UIKit.activity.CopyToPasteboard"],
      }),
    },
    {
      when: "a text with an address is shared, and the sheet doesn't wait for the page",
      on: "ios",
      async call() {
        await share({ message: "Look", url: "https://a.example" });
        return calls("RNShare.open")[0]?.[1];
      },
      returns: expect.objectContaining({
        activityItemSources: [expect.objectContaining({ placeholderItem: { type: "text", content: "Look" } })],
      }),
    },
    {
      when: "the customer chooses no app",
      phone: { "RNShare.open": { success: false, message: "CANCELED" } },
      call: () => share({ message: "Hi" }),
    },
    {
      when: "the requested app isn't installed",
      phone: { "RNShare.shareSingle": new Error("Not Installed") },
      call: () => shareTo({ social: "whatsapp", message: "Hi" }),
      returns: new Error("Not Installed"),
    },
  ],
});

test("the document viewer gets a plain path, and onClose is only called if the document was shown", async () => {
  simulate({ "FileViewerTurbo.open": new Error("No app associated with this mime type") });
  const [failed, shown] = [jest.fn(), jest.fn()];
  await expect(openDocument("/a/b.xyz", { onClose: failed })).rejects.toThrow("No app");
  expect(isDocumentOpen()).toBe(false);
  simulate({ "FileViewerTurbo.open": undefined });
  await openDocument("file:///a/Claim%201.pdf", { title: "Claim", onClose: shown });
  expect(calls("FileViewerTurbo.open").at(-1)?.slice(1)).toEqual(["/a/Claim 1.pdf", { displayName: "Claim" }]);

  // Android opens the document in another app.
  expect(isDocumentOpen()).toBe(isIos);

  for (const [, listener] of calls("FileViewerTurbo.onViewerDidDismiss")) (listener as () => void)();
  expect([failed.mock.calls.length, shown.mock.calls.length]).toEqual([0, 1]);
  expect(isDocumentOpen()).toBe(false);

  const opening = openDocument("/a/b.pdf");
  closeDocuments();
  await opening;
  expect(isDocumentOpen()).toBe(false);
  expect(calls("DocumentViewer.close")).toHaveLength(isIos ? 1 : 0);
});

test("closeDocuments waits until the viewer has closed on iOS, and doesn't wait on Android", async () => {
  const steps: string[] = [];
  await openDocument("/a/b.pdf", { onClose: () => steps.push("closed") });
  const closing = closeDocuments().then(() => steps.push("goes on"));
  await new Promise((resolve) => setTimeout(resolve));
  expect(steps).toEqual(isIos ? [] : ["goes on"]);
  for (const [, listener] of calls("FileViewerTurbo.onViewerDidDismiss")) (listener as () => void)();
  await closing;
  expect(steps).toEqual(isIos ? ["closed", "goes on"] : ["goes on", "closed"]);
});
