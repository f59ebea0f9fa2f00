import { registerCommand } from "./developerTools";
import { simulate } from "./simulator";

afterEach(() => {
  delete globalThis.commands;
});

test("commands receive the console's arguments, and only exist in LOCAL builds", () => {
  const development = jest.replaceProperty(globalThis as unknown as { __DEV__: boolean }, "__DEV__", false);
  const handler = jest.fn((path: string, isModal?: boolean) => `${path} ${isModal}`);
  registerCommand({ command: "Vimo Webview", title: "Open", handler });
  expect(globalThis.commands?.["Vimo Webview"]?.("https://a", true)).toBe("https://a true");

  delete globalThis.commands;
  simulate({ buildSettings: { APP_VERSION_ENV: "UAT" } });
  registerCommand({ command: "Vimo Webview", handler });
  expect(globalThis.commands).toBeUndefined();
  development.restore();
});
