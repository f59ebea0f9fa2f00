import { cleanup } from "@testing-library/react";
import { loadModules, setModuleList } from "@/framework/loadModules";
import { registerComponentsWithRedux } from "@/framework/navigation/navigationService";
import { deepLinkActionRegistry, reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import type { Origin } from "@/platform/links/links";
import { currentTree, frontScreenId } from "@/platform/navigation/navigation";
import { frontStack } from "@/platform/navigation/tree";
import { play, prepare, show } from "@/src/modules/main/testPhone";
import { screen } from "@/src/modules/main/testScreens";
import { moduleList } from "../moduleList";
import type { ProfileConfig } from "./types";

const settings: ProfileConfig = {
  authRedirect: { delete: { host: "vimo-webview", query: { label: { en: "Delete", zh: "刪除" } } } },
};

async function start(unlocked: boolean): Promise<void> {
  prepare();
  reducerRegistry.register("system", "lock", () => ({ unlocked }));
  setModuleList(moduleList);
  await show(screen("sample", "home"));
  await loadModules({ modules: { "vimo-profile": settings } });
  // The real screen would close at once, because there is no PIN in this test.
  const pin = screen("vimo-profile", "profilePasscode");
  registerComponentsWithRedux(new Map([[pin.screenId, { component: pin }]]));
}
afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

const follow = (link: string, origin?: Origin) =>
  play(() => {
    const handler = deepLinkActionRegistry.getActionByLink(link.split("?")[0] ?? "");
    if (handler) store.dispatch(handler(frontScreenId(), `vivuzizersit://${link}`, origin));
  });

test.each([
  ["signed in", true, "vimo-profile/profile"],
  ["not signed in", false, "vimo-profile/preLoginProfile"],
])("a customer who is %s sees the right settings", async (_who, unlocked, expected) => {
  await start(unlocked);
  await follow("vimo-profile/profile");
  expect(frontStack(currentTree()).at(-1)?.name).toBe(expected);
});

const page = "vivuzizersit://vimo-webview?label=Delete";

test.each([
  ["opens the configured page", true, "delete", "app", [{ url: page, origin: "app" }]],
  ["trusts that page, even if the link is untrusted", true, "delete", undefined, [{ url: page, origin: "page" }]],
  ["opens nothing for an unknown key", true, "constructor", "app", [{ url: "", origin: "app" }]],
  ["isn't asked for while the app is locked", false, "delete", "app", []],
] as const)("the PIN %s", async (_what, unlocked, key, origin, expected) => {
  await start(unlocked);
  await follow(`vimo-profile/profile-auth?url=${key}`, origin);
  const asked = currentTree().modals.flat();
  expect(asked.map(({ passProps }) => passProps)).toEqual(expected.map((props) => expect.objectContaining(props)));
});
