// The app's own native modules can't be compiled here. So the phone that tests play offers exactly what they define.
import { readFileSync } from "node:fs";
import { join } from "node:path";
import { expoModules } from "./modules";

const folder = join(__dirname, "../../modules/web-views");
const source =
  process.env.EXPO_OS === "ios"
    ? "ios/WebViewsModule.swift"
    : "android/src/main/java/hk/jov/vimo/webviews/WebViewsModule.kt";

test("the played web views have the functions of the real ones", () => {
  const text = readFileSync(join(folder, source), "utf8");
  const defined = [...text.matchAll(/AsyncFunction(?:<\w+>)?\("(\w+)"\)/g)].map(([, name]) => name);
  expect(Object.keys(expoModules.WebViews ?? {}).sort()).toEqual(defined.sort());
});
