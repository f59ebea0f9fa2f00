import { loadModules, setModuleList } from "@/framework/loadModules";
import { deepLinkActionRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import type { Origin } from "@/platform/links/links";
import { calls, simulate } from "@/platform/simulator";
import { openSensitiveDeeplink } from "@/src/shared/links/actions/deepLinkActions";
import { moduleList } from "../moduleList";

const APP = "vivuzizersit://";
const opened = () => calls("links").map(({ args }) => args);

const aliases = {
  claim: { host: "vimo-eb", pathname: "/claim", query: { id: "${id}", label: { en: "Claim", zh: "索償" } } },
  "vimo-e-hub/list": { host: "vimo-webview", query: { url: "https://jov.hk/hub?tab=${tab}" } },
  page: { host: "vimo-webview", query: { url: "${url}" } },
};

beforeEach(async () => {
  resetForTests();
  simulate({ buildSettings: { TRUSTED_HOSTS: "jov.hk" } });
  setModuleList(moduleList);
  await loadModules({ modules: { "vimo-deeplink-mapping": aliases } });
});

/** Dispatches the link's action, as the system does. */
function follow(link: string, origin?: Origin): void {
  const [key = ""] = link.split("?");
  const action = deepLinkActionRegistry.getActionByLink(key)?.("Component1", APP + link, origin);
  if (action) store.dispatch(action);
}

const enc = encodeURIComponent;

test.each<[link: string, origin: Origin, opens: string, as: Origin]>([
  ["claim?id=42&more=1", "app", "vimo-eb/claim?id=42&label=Claim", "app"],
  ["claim?id=42", "outside", "vimo-eb/claim?id=42&label=Claim", "page"],
  ["claim", "app", `vimo-eb/claim?id=${enc("${id}")}&label=Claim`, "app"],
  [
    `vimo-e-hub/list?tab=${enc("1&a=b")}`,
    "page",
    `vimo-webview?url=${enc("https://jov.hk/hub?tab=1%26a%3Db")}`,
    "page",
  ],
  [`page?url=${enc("https://evil.hk")}`, "outside", `vimo-webview?url=${enc("https://evil.hk")}`, "outside"],
])("%s with the origin %s opens its target", (link, origin, target, as) => {
  follow(link, origin);
  expect(opened()).toEqual([[APP + target, as]]);
});

test("an alias includes its path, and a later configuration adds aliases", async () => {
  await loadModules({ modules: { "vimo-deeplink-mapping": { later: { host: "vimo-home" } } } });
  for (const link of ["vimo-e-hub", "constructor", "later", "claim"]) follow(link);
  expect(opened().map(([link]) => link)).toEqual([`${APP}vimo-home`, expect.stringContaining("vimo-eb/claim")]);
});

test("a sensitive link runs its handler without leaving the app", () => {
  const handler = jest.fn(() => ({ type: "HANDLED" }));
  deepLinkActionRegistry.register(null, "vimo-eb/policy", handler);
  store.dispatch(openSensitiveDeeplink("Component1", `${APP}vimo-eb/policy?no=1`));
  store.dispatch(openSensitiveDeeplink("Component2", `${APP}vimo-eb/policy`, "foreign"));
  store.dispatch(openSensitiveDeeplink("Component1", `${APP}vimo-eb`));
  expect(handler.mock.calls).toEqual([
    ["Component1", `${APP}vimo-eb/policy?no=1`, "app"],
    ["Component2", `${APP}vimo-eb/policy`, "foreign"],
  ]);
  expect(opened()).toEqual([]);
});
