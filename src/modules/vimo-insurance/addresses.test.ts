/*
 * Checks which screen a deep link opens, and with which props and title. The tests use the real
 * store, registries and navigation tree: the modules are loaded with configured addresses,
 * `follow` dispatches the action registered for a link, and the test then reads the screen on top
 * of "home".
 */
import { loadModules, setModuleList } from "@/framework/loadModules";
import { setSimpleRoot } from "@/framework/navigation/navigationService";
import { deepLinkActionRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { currentTree, registerScreen } from "@/platform/navigation/navigation";
import { registerPersistedReducer } from "@/src/modules/vimo-profile/persistedReducer";
import { changeLocale } from "@/src/shared/customer/actions/languageActions";
import { moduleList } from "../moduleList";

/**
 * From screen name to address. A screen name can contain a query, as the second see-all screen
 * shows.
 */
const screensDeepLink = {
  policyList: "vimo-home/mypolicy",
  seeAll: "vimo-home/seeall",
  "seeAll?tab=claim-and-pay": "vimo-home/claims",
  viewLeaflet: "vimo-home/viewleaflet",
};
/**
 * The line break in a label becomes a space in the English title, but disappears in the Chinese
 * one.
 */
const features = [{ id: "claimsubmit", label: { en: "Make\na Claim", zh: "提交\n索償" } }];

beforeEach(async () => {
  // Comes first, because the registries and the store are shared by all tests of the file.
  resetForTests();
  setModuleList(moduleList);
  registerPersistedReducer();
  await loadModules({ modules: { "vimo-insurance": { screensDeepLink, features } } });
  registerScreen("home", () => () => null);
  setSimpleRoot("home");
});

function follow(link: string): void {
  // Actions are registered for the bare address, so "vimo-home/mypolicy?id=new" is looked up as
  // "vimo-home/mypolicy". The action still gets the whole link.
  const [address = ""] = link.split("?");
  const home = currentTree().tabs[0]?.[0]?.id ?? "";
  // For an unknown address, this dispatches an action without effect, and the test then fails at
  // its own expectation.
  store.dispatch(deepLinkActionRegistry.getActionByLink(address)?.(home, `a://${link}`) ?? { type: "none" });
}

// Without an `id`, the list is "mypolicy". A `label` in the link wins over the configured one, a
// repeated parameter becomes an array, and unknown parameters are passed on.
test.each([
  ["", "en", { featureId: "mypolicy", label: "My Policy" }],
  ["?id=claimsubmit", "en", { featureId: "claimsubmit", label: "Make a Claim" }],
  ["?id=claimsubmit", "zh", { featureId: "claimsubmit", label: "提交索償" }],
  ["?id=claimsubmit&label=Claims", "en", { featureId: "claimsubmit", label: "Claims" }],
  ["?id=new&services=a&services=b&extra=1", "en", { featureId: "new", services: ["a", "b"], extra: "1" }],
])(
  "the query %j in a link sets the props and the title of the list, in the language %s",
  (query, language, properties) => {
    store.dispatch(changeLocale(language));
    follow(`${screensDeepLink.policyList}${query}`);
    // The first entry of the tab is "home", the second the screen that the link opened.
    const [, list] = currentTree().tabs[0] ?? [];
    expect(list).toMatchObject({ name: "vimo-insurance/policyList", passProps: properties });
  },
);

test.each([
  ["vimo-home/viewleaflet", "viewLeaflet", "View Leaflet"],
  ["vimo-home/viewleaflet?id=claimsubmit", "viewLeaflet", "Make a Claim"],
  ["vimo-home/seeall", "seeAll", undefined],
  ["vimo-home/claims", "seeAll", undefined],
])("%s opens %s", (link, screen, title) => {
  follow(link);
  const [, top] = currentTree().tabs[0] ?? [];
  expect(top).toMatchObject({ name: `vimo-insurance/${screen}`, passProps: { topBar: { title: { text: title } } } });
});

test("screens without a configured address don't handle empty links", () => {
  expect(deepLinkActionRegistry.getActionByLink("")).toBeUndefined();
});
