import { endProcess, watchTimers } from "./appProcess";
import { commandView, installPhone, resetPhone } from "./native";

// With a phone below them, the packages run themselves.
jest.unmock("expo-modules-core");
jest.unmock("expo-file-system/legacy");
jest.unmock("react-native/Libraries/AppState/AppState");
jest.unmock("react-native/Libraries/Linking/Linking");

const mockCommand = commandView;
jest.mock("react-native/Libraries/ReactNative/RendererProxy", () => ({
  ...jest.requireActual("react-native/Libraries/ReactNative/RendererImplementation"),
  dispatchCommand: mockCommand,
}));

// Older packages look for their modules here. A phone gives them the same ones.
const { default: usualModules } = jest.requireMock("react-native/Libraries/BatchedBridge/NativeModules");
const findModule = (_: object, name: string) =>
  (globalThis as unknown as Record<"__turboModuleProxy", (name: string) => unknown>).__turboModuleProxy(name);
Object.setPrototypeOf(usualModules, new Proxy({}, { get: findModule }));

// What React Native gives the app besides, and vendors' packages look for.
Object.defineProperties(globalThis, {
  navigator: { value: { product: "ReactNative" }, configurable: true },
  // biome-ignore lint/suspicious/noReactNativeDeepImports: it's a global there
  FormData: { get: () => require("react-native/Libraries/Network/FormData").default, configurable: true },
  // biome-ignore lint/suspicious/noReactNativeDeepImports: it's a global there
  XMLHttpRequest: { get: () => require("react-native/Libraries/Network/XMLHttpRequest").default, configurable: true },
});

// The phone outlives the app's process, and tests that start a new one go on with the same.
for (const name of ["disk", "modules", "native", "requests"]) {
  const part: unknown = require(`./${name}`);
  jest.doMock(`./${name}`, () => part);
}
watchTimers();
installPhone();
beforeEach(resetPhone);
// Or Jest would wait for what the app still has in mind.
afterAll(endProcess);
