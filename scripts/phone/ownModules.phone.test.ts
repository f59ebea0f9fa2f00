// The app's own native modules can't be compiled here. So this test checks that the simulated ones have the same
// functions.
import { readFileSync } from "node:fs";
import { join } from "node:path";
import { expoModules } from "./modules";

const isIos = process.env.EXPO_OS === "ios";

test.each([
  ["WebViews", "web-views", "ios/WebViewsModule.swift", "android/src/main/java/hk/jov/vimo/webviews/WebViewsModule.kt"],
  ["Keyboard", "keyboard", undefined, "android/src/main/java/hk/jov/vimo/keyboard/KeyboardModule.kt"],
  ["DocumentViewer", "document-viewer", "ios/DocumentViewerModule.swift", undefined],
  [
    "BackgroundTime",
    "background-time",
    "ios/BackgroundTimeModule.swift",
    "android/src/main/java/hk/jov/vimo/backgroundtime/BackgroundTimeModule.kt",
  ],
])("the simulated module %s has the functions of the real one", (name, folder, ios, android) => {
  const source = isIos ? ios : android;
  const text = source ? readFileSync(join(__dirname, "../../modules", folder, source), "utf8") : "";
  const defined = [...text.matchAll(/\b(?:Async)?Function(?:<\w+>)?\("(\w+)"\)/g)].map(([, method]) => method);
  expect(Object.keys(expoModules[name] ?? {}).sort()).toEqual(defined.sort());
});
