import { waitFor } from "@testing-library/react";
import { loadModules, setModuleList } from "@/framework/loadModules";
import { actionRegistry, deepLinkActionRegistry, reducerRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { persistedReducerName } from "@/framework/store/savedState";
import { store } from "@/framework/store/storeIndex";
import { calls, simulate } from "@/platform/simulator";
import { moduleList } from "../moduleList";
import { DEEPLINK_CONTACT_CENTER_FAILURE, DEEPLINK_CONTACT_CENTER_SUCCESS } from "./actions";

const APP = "vivuzizersit://";
const PAGE = "https://jov.hk/contact?token=";
const page = {
  host: "vimo-webview",
  query: { url: `${PAGE}\${token}`, "headers.X-Requested-With": "${reqHeaderXRequestedWith}" },
};

/** Opens the alias as the system does. Resolves with the links that the feature has opened, and its errors. */
async function open(contactCenterDeeplink: object | string, unlocked = true) {
  resetForTests();
  simulate({ buildSettings: { TRUSTED_HOSTS: "jov.hk" } });
  const failures: unknown[] = [];
  let isOver = false;
  reducerRegistry.register("system", "lock", () => ({ unlocked }));
  reducerRegistry.register("system", "config", () => ({ reqHeaderXRequestedWith: "hk.app" }));
  reducerRegistry.register(persistedReducerName, "auth", () => ({
    token: "a+b",
    expiresIn: 900,
    fetchTime: new Date().toISOString(),
  }));
  reducerRegistry.register("test", "failures", (_state, { type, payload }) => {
    if (type === DEEPLINK_CONTACT_CENTER_FAILURE) failures.push(payload);
    isOver ||= [DEEPLINK_CONTACT_CENTER_FAILURE, DEEPLINK_CONTACT_CENTER_SUCCESS].includes(type);
    return {};
  });
  setModuleList(moduleList);
  const settings = { contactCenterDeeplink, contactCenterDeeplinkAlias: { host: "Talk-To-Us" } };
  await loadModules({ modules: { "vimo-deeplink-mapping": {}, "contact-center": settings } });
  const opened: URLSearchParams[] = [];
  deepLinkActionRegistry.register(null, "vimo-webview", (_componentId: string, url: string) => {
    opened.push(new URL(url).searchParams);
    return { type: "OPENED" };
  });

  const alias = actionRegistry.getActionByName("getContactCenterDeepLinkAliasUrl")?.(store.getState());
  expect(alias).toBe(`${APP}Talk-To-Us`);
  const follow = deepLinkActionRegistry.getActionByLink("talk-to-us");
  if (follow) store.dispatch(follow("Component1", `${APP}talk-to-us`, "outside"));
  await waitFor(() => expect(isOver).toBe(true));
  return { opened: opened.map((query) => Object.fromEntries(query)), failures };
}

test.each([
  ["gets the customer's token, which never passes through the state", true, "a%2Bb"],
  ["gets no token while the app is locked", false, ""],
])("the contact centre %s", async (_what, unlocked, token) => {
  const { opened } = await open(page, unlocked);
  expect(opened).toEqual([{ url: PAGE + token, "headers.X-Requested-With": "hk.app" }]);
  expect(calls("links")).toEqual([]);
});

test("a plain web address opens unchanged", async () => {
  jest.spyOn(window, "open").mockReturnValue({} as Window);
  await open("https://jov.hk/contact");
  expect(calls("links").map(({ args }) => args[0])).toEqual(["https://jov.hk/contact"]);
});

test("the error doesn't contain the token", async () => {
  const { failures } = await open("javascript:steal()?token=a+b");
  expect(JSON.stringify(failures)).toContain("Support button Can't handle url: javascript:steal()");
  expect(JSON.stringify(failures)).not.toContain("a+b");
});
