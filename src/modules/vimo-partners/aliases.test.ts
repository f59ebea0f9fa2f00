import { SIGN_OUT } from "@/framework/actionTypes";
import { loadModules, setModuleList } from "@/framework/loadModules";
import { actionRegistry, deepLinkActionRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { calls, simulate } from "@/platform/simulator";
import { moduleList } from "../moduleList";

const APP = "vivuzizersit://";
const page = (url: string) => ({ host: "vimo-webview", query: { url, label: { en: "Nurse", zh: "護士" } } });

const sections = [
  { features: [{ id: "nurse", alias: "nurse-hotline", deepLink: page("https://jov.hk/${language}/nurse") }] },
  {},
  {
    features: [
      { id: "later", alias: "nurse-hotline", deepLink: page("https://jov.hk/later") },
      { id: "bare", alias: "bare" },
      { id: "path", alias: "hub/list", deepLink: page("https://jov.hk/list") },
      { id: "script", alias: "script", deepLink: "javascript:alert(1)" },
      { id: "none" },
    ],
  },
];

beforeEach(async () => {
  resetForTests();
  simulate({ buildSettings: { TRUSTED_HOSTS: "jov.hk" } });
  setModuleList(moduleList);
  await loadModules({ modules: { "vimo-partners": { sections } } });
});

const settled = () => new Promise((resolve) => setTimeout(resolve, 10));

/** Opens the link as if it came from outside the app. Resolves with the links that the app has opened. */
async function follow(key: string) {
  const action = deepLinkActionRegistry.getActionByLink(key)?.("Component1", APP + key, "outside");
  expect(action).toBeDefined();
  if (action) store.dispatch(action);
  await settled();
  return calls("links").map(({ args }) => args);
}

test("an alias opens the first service of that name, with the origin of the insurer's pages", async () => {
  const url = encodeURIComponent("https://jov.hk/en/nurse");
  expect(await follow("nurse-hotline")).toEqual([[`${APP}vimo-webview?url=${url}&label=Nurse`, "page"]]);
});

test.each(["bare", "hub/list", "script"])("the alias %s opens nothing", async (alias) => {
  expect(await follow(alias)).toEqual([]);
});

test("other features can get the services of all sections until the sign-out", () => {
  const ids = () =>
    actionRegistry
      .getActionByName("getPartnerFeatures")?.(store.getState())
      .map(({ id }) => id);
  expect(ids()).toEqual(["nurse", "later", "bare", "path", "script", "none"]);
  store.dispatch({ type: SIGN_OUT });
  expect(ids()).toEqual([]);
});
