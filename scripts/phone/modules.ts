// The simulated phone's native modules, by the names that packages use. Each works like its native code on a new phone,
// without permissions and stored data.
import { buildSettings } from "../buildSettings";
import { emptyDisk, fileSystem } from "./disk";
import { connect, download, fetchModule, HOST, networking } from "./requests";

const isIos = process.env.EXPO_OS === "ios";
const nothing = async () => undefined;
const downloadAsPage = async (url: string, file: string, userAgent: string) =>
  (await download(url, file, "", { headers: { "user-agent": userAgent } })).status;

/** The user agent of the phone's web view. */
const WEB_VIEW = "Mozilla/5.0 (the phone's web view)";

const notYetAsked = { granted: false, canAskAgain: true };
const allowed = { granted: true, canAskAgain: true };

// ---- stored on the phone ----

const secrets = new Map<string, string>();
const texts = new Map<string, string>();
const settings: Record<string, unknown> = {};

export function emptyPhone(): void {
  secrets.clear();
  texts.clear();
  for (const key of Object.keys(settings)) delete settings[key];
  emptyDisk();
  connect();
}

interface SecretOptions {
  keychainService?: string;
}
const secretName = (key: string, { keychainService }: SecretOptions) => `${keychainService}/${key}`;

type Done = (errors: null, entries?: [key: string, text: string | null][]) => void;

/** Plays nothing, but reports at once that it plays or pauses. */
class VideoPlayer extends globalThis.expo.SharedObject<{
  playingChange(event: { isPlaying: boolean }): void;
  statusChange(event: { status: string }): void;
  timeUpdate(event: { currentTime: number }): void;
}> {
  status = "readyToPlay";
  currentTime = 0;
  duration = 3;
  private interval = 0;
  private isReleased = false;
  constructor(readonly source: { uri: string }) {
    super();
    VideoPlayer.latest = this;
  }
  static latest: VideoPlayer | undefined;
  play() {
    this.emit("playingChange", { isPlaying: true });
  }
  pause() {
    this.emit("playingChange", { isPlaying: false });
  }
  replay() {
    this.currentTime = 0;
    this.play();
  }
  replace() {}
  async replaceAsync() {
    this.status = "readyToPlay";
  }
  get timeUpdateEventInterval() {
    return this.interval;
  }
  set timeUpdateEventInterval(seconds: number) {
    if (this.isReleased) throw new Error("There is no native object any more");
    this.interval = seconds;
  }
  /** Reports the time. The simulated player doesn't do this by itself, so tests call it. */
  tick() {
    if (this.interval > 0) this.emit("timeUpdate", { currentTime: this.currentTime });
  }
  override release() {
    this.isReleased = true;
  }
}

/** Returns the player that was created last. */
export const videoPlayer = () => VideoPlayer.latest;

/** The sound isn't loaded until a test calls `load`. */
class AudioPlayer extends globalThis.expo.SharedObject<{ playbackStatusUpdate(status: object): void }> {
  isLoaded = false;
  playing = false;
  currentTime = 0;
  duration = 0;
  lockScreen?: object;
  constructor(readonly source: { uri: string }) {
    super();
    AudioPlayer.latest = this;
  }
  static latest: AudioPlayer | undefined;
  tell(error: string | null = null, didJustFinish = false) {
    this.emit("playbackStatusUpdate", { playing: this.playing, error, didJustFinish });
  }
  load(error: string | null = null) {
    this.isLoaded = error === null;
    this.duration = this.isLoaded ? 60 : 0;
    this.tell(error);
  }
  finish() {
    this.playing = false;
    this.currentTime = this.duration;
    this.tell(null, true);
  }
  play() {
    this.playing = this.currentTime < this.duration;
    this.tell();
  }
  pause() {
    this.playing = false;
    this.tell();
  }
  async seekTo(seconds: number) {
    this.currentTime = seconds;
  }
  setActiveForLockScreen(_isActive: boolean, texts: object) {
    this.lockScreen = texts;
  }
  remove() {}
  override release() {
    this.playing = false;
  }
  replace() {}
  setPlaybackRate() {}
}

/** Returns the player that was created last. */
export const audioPlayer = () => AudioPlayer.latest;

class AudioRecorder {
  prepareToRecordAsync() {}
}

// ---- the modules ----

type Modules = Record<string, Record<string, unknown>>;

export const expoModules: Modules = {
  // For the modules of older packages. We have none.
  NativeModulesProxy: { exportedMethods: {}, modulesConstants: {} },
  ExpoApplication: {
    applicationName: "Vimo by JOV",
    applicationId: "hk.jov.vimo.sit",
    nativeApplicationVersion: "1.2.3",
    nativeBuildVersion: "45",
    ...(isIos ? { getIosIdForVendorAsync: async () => "vendor-id" } : { androidId: "android-id" }),
  },
  ExpoAsset: { downloadAsync: async (url: string) => url },
  ExpoClipboard: { setStringAsync: async () => true },
  ExpoCrypto: {
    getRandomValues: (bytes: Uint8Array<ArrayBuffer>) => void crypto.getRandomValues(bytes),
    // Phones compute digests outside the app's thread. A real digest here would distort measurements of that thread.
    digestStringAsync: async (_algorithm: string, text: string) => text.length.toString(16).padStart(64, "0"),
  },
  ExpoCryptoAES: { EncryptionKey: class {}, SealedData: class {} },
  ExpoDevice: isIos
    ? {
        isDevice: true,
        brand: "Apple",
        modelName: "iPhone 15",
        modelId: "iPhone15,4",
        osName: "iOS",
        osVersion: "18.1",
      }
    : {
        isDevice: true,
        brand: "google",
        modelName: "Pixel 9",
        designName: "tokay",
        osName: "Android",
        osVersion: "15",
      },
  ExpoDocumentPicker: { getDocumentAsync: async () => ({ canceled: true, assets: null }) },
  ExpoFetchModule: fetchModule,
  ExpoFontLoader: { getLoadedFonts: () => [], loadAsync: nothing },
  ExpoImageManipulator: {
    manipulate: () => {
      throw new Error("There is no picture");
    },
  },
  ExpoLocalAuthentication: {
    hasHardwareAsync: async () => true,
    isEnrolledAsync: async () => true,
    getEnrolledLevelAsync: async () => 3,
    supportedAuthenticationTypesAsync: async () => [isIos ? 2 : 1],
    authenticateAsync: async () => ({ success: true }),
    cancelAuthenticate: async () => undefined,
  },
  ExpoLocalization: { getLocales: () => [{ languageTag: "en-HK", decimalSeparator: "," }] },
  ExpoLocation: {
    getForegroundPermissionsAsync: async () => notYetAsked,
    requestForegroundPermissionsAsync: async () => allowed,
    getCurrentPositionAsync: async () => ({ coords: { latitude: 22.28, longitude: 114.16, accuracy: 5 } }),
  },
  ExpoScreenCapture: { enableAppSwitcherProtection: nothing, preventScreenCapture: nothing },
  ExpoSecureStore: {
    AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 3,
    getValueWithKeyAsync: async (key: string, options: SecretOptions) => secrets.get(secretName(key, options)) ?? null,
    setValueWithKeyAsync: async (text: string, key: string, options: SecretOptions) =>
      void secrets.set(secretName(key, options), text),
    deleteValueWithKeyAsync: async (key: string, options: SecretOptions) =>
      void secrets.delete(secretName(key, options)),
  },
  ExpoVideo: { VideoPlayer },
  ExponentConstants: {
    getWebViewUserAgentAsync: async () => (isIos ? WEB_VIEW : "Dalvik/2.1.0"),
    manifest: {
      scheme: "vivuzizersit",
      extra: Object.fromEntries(
        Object.entries(buildSettings()).map(([name, value]) => [name, value.startsWith("/") ? HOST + value : value]),
      ),
    },
  },
  ExponentFileSystem: { ...fileSystem, downloadResumableStartAsync: download, networkTaskCancelAsync: nothing },
  ExponentImagePicker: {
    getCameraPermissionsAsync: async () => notYetAsked,
    requestCameraPermissionsAsync: async () => allowed,
    launchCameraAsync: async () => ({ canceled: true, assets: null }),
    launchImageLibraryAsync: async () => ({ canceled: true, assets: null }),
    ...(!isIos && { getPendingResultAsync: async () => null }),
  },
  ...(isIos ? { DocumentViewer: { close: nothing } } : { Keyboard: { getWindowTop: () => 0 } }),
  BackgroundTime: { begin: nothing, end: nothing },
  WebViews: {
    clearCookies: nothing,
    clearData: nothing,
    ...(isIos ? { download: downloadAsPage } : { getUserAgent: async () => WEB_VIEW }),
  },
  ExpoWebBrowser: {
    openAuthSessionAsync: async () => ({ type: "success" }),
    openBrowserAsync: async () => ({ type: "cancel" }),
  },
  // The notifications package needs the modules from here on when it's imported, apart from `ExpoAudio`.
  ExpoBackgroundNotificationTasksModule: {},
  ExpoAudio: { AudioPlayer, AudioRecorder, setAudioModeAsync: nothing },
  ExpoBadgeModule: { setBadgeCountAsync: async () => true },
  ExpoNotificationCategoriesModule: {},
  ExpoNotificationChannelGroupManager: {},
  ExpoNotificationChannelManager: { setNotificationChannelAsync: async () => null },
  ExpoNotificationPermissionsModule: {
    getPermissionsAsync: async () => ({ ...notYetAsked, ...(isIos && { ios: { status: 0 } }) }),
    requestPermissionsAsync: async () => ({ ...allowed, ...(isIos && { ios: { status: 2 } }) }),
  },
  ExpoNotificationPresenter: { dismissAllNotificationsAsync: nothing },
  ExpoNotificationScheduler: {},
  ExpoNotificationsEmitter: {
    getLastNotificationResponse: () => null,
    clearLastNotificationResponse: () => undefined,
  },
  ExpoNotificationsHandlerModule: { handleNotificationAsync: nothing },
  ExpoPushTokenManager: { getDevicePushTokenAsync: async () => "token", unregisterForNotificationsAsync: nothing },
  ExpoTopicSubscriptionModule: {},
  NotificationsServerRegistrationModule: { getRegistrationInfoAsync: async () => null },
};

const links = {
  getInitialURL: async () => null,
  canOpenURL: async () => true,
  openURL: nothing,
  openSettings: nothing,
};

const reportFalse = (done: (isOn: boolean) => void) => done(false);

const androidModules: Modules = {
  AccessibilityInfo: {
    announceForAccessibility: () => undefined,
    isTouchExplorationEnabled: reportFalse,
    isReduceMotionEnabled: reportFalse,
  },
  DeviceEventManager: { invokeDefaultBackPressHandler: () => undefined },
  DialogManagerAndroid: {
    getConstants: () => ({
      buttonClicked: "clicked",
      dismissed: "dismissed",
      buttonPositive: -1,
      buttonNegative: -2,
      buttonNeutral: -3,
    }),
    showAlert: () => undefined,
  },
  IntentAndroid: links,
  RNCDatePicker: { open: async () => ({ action: "dismissedAction" }), dismiss: async () => true },
  RNCMaterialDatePicker: {},
  RNCMaterialTimePicker: {},
  RNCTimePicker: {},
};

const iosModules: Modules = {
  AccessibilityManager: {
    announceForAccessibilityWithOptions: () => undefined,
    getCurrentVoiceOverState: reportFalse,
    getCurrentReduceMotionState: reportFalse,
  },
  ActionSheetManager: { showActionSheetWithOptions: () => undefined, dismissActionSheet: () => undefined },
  AlertManager: { alertWithArgs: () => undefined },
  LinkingManager: links,
  SettingsManager: { getConstants: () => ({ settings }), setValues: () => undefined },
};

/** The modules of React Native that matter here, and those of other packages. */
export const otherModules: Modules = {
  ...(isIos ? iosModules : androidModules),
  DeviceInfo: {
    getConstants: () => ({
      Dimensions: { window: { width: 390, height: 844, scale: 3, fontScale: 1.2 } },
    }),
  },
  PlatformConstants: { getConstants: () => ({ Version: isIos ? "18.1" : 35, reactNativeVersion: {} }) },
  StatusBarManager: {
    getConstants: () => ({ HEIGHT: isIos ? 47 : 24 }),
    setStyle: () => undefined,
    setHidden: () => undefined,
  },
  AppState: {
    getConstants: () => ({ initialAppState: "active" }),
    getCurrentAppState: (done: (state: object) => void) => done({ app_state: "active" }),
  },
  Networking: networking,
  FileViewerTurbo: { open: nothing, onViewerDidDismiss: () => ({ remove: () => undefined }) },
  RNCAsyncStorage: {
    multiGet(keys: string[], done: Done) {
      const entries = keys.map((key): [string, string | null] => [key, texts.get(key) ?? null]);
      done(null, entries);
    },
    multiSet(entries: [string, string][], done: Done) {
      for (const [key, text] of entries) texts.set(key, text);
      done(null);
    },
    multiRemove(keys: string[], done: Done) {
      for (const key of keys) texts.delete(key);
      done(null);
    },
    getAllKeys: (done: (error: null, keys: string[]) => void) => done(null, [...texts.keys()]),
  },
  RNCNetInfo: {
    configure: () => undefined,
    getCurrentState: async () => ({ type: "wifi", isConnected: true, isInternetReachable: true, details: {} }),
  },
  RNCSafeAreaContext: {
    getConstants: () => ({
      initialWindowMetrics: {
        insets: isIos ? { top: 47, right: 0, bottom: 34, left: 0 } : { top: 24, right: 0, bottom: 16, left: 0 },
        frame: { x: 0, y: 0, width: 390, height: 844 },
      },
    }),
  },
  RNCWebViewModule: { isFileUploadSupported: async () => true, shouldStartLoadWithLockIdentifier: () => undefined },
  RNGestureHandlerModule: {
    install: () => true,
    createGestureHandler: () => undefined,
    attachGestureHandler: () => undefined,
    updateGestureHandler: () => undefined,
    dropGestureHandler: () => undefined,
    flushOperations: () => undefined,
  },
  RNShare: {
    getConstants: () => ({}),
    open: async () => ({ success: true, message: "" }),
    shareSingle: async () => ({ success: true, message: "" }),
  },
  RNSVGRenderableModule: {},
  RNSVGSvgViewModule: {},
};
