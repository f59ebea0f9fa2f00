import { endProcess, watchTimers } from "./appProcess";
import { installPhone, recordViewCommand, resetPhone } from "./native";

// On the simulated phone, the packages' own code runs instead of these mocks.
jest.unmock("expo-modules-core");
jest.unmock("expo-file-system/legacy");
jest.unmock("react-native/Libraries/AppState/AppState");
jest.unmock("react-native/Libraries/Linking/Linking");

const mockCommand = recordViewCommand;
jest.mock("react-native/Libraries/ReactNative/RendererProxy", () => ({
  ...jest.requireActual("react-native/Libraries/ReactNative/RendererImplementation"),
  dispatchCommand: mockCommand,
}));

// Older packages look for native modules in `NativeModules`. As on phones, they find the same modules there.
const { default: usualModules } = jest.requireMock("react-native/Libraries/BatchedBridge/NativeModules");
const findModule = (_: object, name: string) =>
  (globalThis as unknown as Record<"__turboModuleProxy", (name: string) => unknown>).__turboModuleProxy(name);
Object.setPrototypeOf(usualModules, new Proxy({}, { get: findModule }));

// Other globals of React Native, which vendors' packages use.
Object.defineProperties(globalThis, {
  navigator: { value: { product: "ReactNative" }, configurable: true },
  // biome-ignore lint/suspicious/noReactNativeDeepImports: it's a global there
  FormData: { get: () => require("react-native/Libraries/Network/FormData").default, configurable: true },
  // biome-ignore lint/suspicious/noReactNativeDeepImports: it's a global there
  XMLHttpRequest: { get: () => require("react-native/Libraries/Network/XMLHttpRequest").default, configurable: true },
});

// The phone keeps its data when the app's process ends. So a new process uses the same copies of these files.
for (const name of ["disk", "modules", "native", "requests"]) {
  const part: unknown = require(`./${name}`);
  jest.doMock(`./${name}`, () => part);
}
watchTimers();
installPhone();
beforeEach(resetPhone);
// Otherwise Jest would wait for the app's timers.
afterAll(endProcess);
