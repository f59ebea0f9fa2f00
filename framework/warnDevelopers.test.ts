/*
 * Makes typical mistakes through the public functions and checks that each reaches the console
 * through `warnDevelopers`.
 */
import { simulate } from "@/platform/simulator";
import { navigate } from "./navigation/navigationService";
import { screenRegistry } from "./registries";
import { type TextKey, t } from "./texts";

afterEach(() => jest.restoreAllMocks());

const mistakes: [what: string, make: (name: string) => unknown][] = [
  ["a text that isn't loaded", (name) => t(name as TextKey)],
  ["a screen that isn't registered", (name) => screenRegistry.getScreenByModuleScreen("sample", name)],
  ["a screen that can't be opened", (name) => navigate("Component1", { screenId: name }).catch(() => {})],
];

test.each(mistakes)("the console reports %s once, and only in development", async (_what, make) => {
  const warn = jest.spyOn(console, "warn").mockImplementation();
  const build = (APP_VERSION_ENV: string) => simulate({ buildSettings: { APP_VERSION_ENV } });
  jest.replaceProperty(globalThis as unknown as { __DEV__: boolean }, "__DEV__", false);
  build("PROD");
  // This silent call must not mark the mistake as reported, or the warning expected below would
  // never come. `warnDevelopers` therefore checks the build before it remembers anything.
  await make("misspelt");
  expect(warn).not.toHaveBeenCalled();
  build("LOCAL");

  await make("misspelt");
  await make("misspelt");
  // Two identical mistakes in a developer build give exactly one call, with one argument.
  expect(warn.mock.calls).toEqual([[expect.stringContaining("misspelt")]]);
});
