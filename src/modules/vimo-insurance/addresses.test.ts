import { OPEN_SYSTEM_MESSAGE_OVERLAY } from "@/framework/actionTypes";
import { loadModules, setModuleList } from "@/framework/loadModules";
import { setSimpleRoot } from "@/framework/navigation/navigationService";
import { deepLinkActionRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { currentTree, register } from "@/platform/navigation/navigation";
import { changeLocale } from "@/src/modules/vimo-profile/actions/profileActions";
import { registerPersistedReducer } from "@/src/modules/vimo-profile/persistedReducer";
import { moduleList } from "../moduleList";

const screensDeepLink = { policyList: "vimo-home/mypolicy", seeAll: "vimo-home/seeall" };
const features = [{ id: "claimsubmit", label: { en: "Make\na Claim", zh: "提交\n索償" } }];

let dispatch: jest.SpyInstance;

beforeEach(async () => {
  resetForTests();
  dispatch = jest.spyOn(store, "dispatch");
  setModuleList(moduleList);
  registerPersistedReducer();
  await loadModules({ modules: { "vimo-insurance": { screensDeepLink, features } } });
  register("home", () => () => null);
  setSimpleRoot("home");
});
afterEach(() => jest.restoreAllMocks());

function follow(link: string): void {
  const [address = ""] = link.split("?");
  const home = currentTree().tabs[0]?.[0]?.id ?? "";
  store.dispatch(deepLinkActionRegistry.getActionByLink(address)?.(home, `a://${link}`) ?? { type: "none" });
}

test.each([
  ["", "en", { featureId: "mypolicy", label: "My Policy" }],
  ["?id=claimsubmit", "en", { featureId: "claimsubmit", label: "Make a Claim" }],
  ["?id=claimsubmit", "zh", { featureId: "claimsubmit", label: "提交索償" }],
  ["?id=claimsubmit&label=Claims", "en", { featureId: "claimsubmit", label: "Claims" }],
  ["?id=new&services=a&services=b&extra=1", "en", { featureId: "new", services: ["a", "b"], extra: "1" }],
])("a link to the policies with %j, in %s", (query, language, properties) => {
  store.dispatch(changeLocale(language));
  follow(`${screensDeepLink.policyList}${query}`);
  const [, list] = currentTree().tabs[0] ?? [];
  expect(list).toMatchObject({ name: "vimo-insurance/policyList", passProps: properties });
});

test("the page of all services says that it isn't there, and no screen takes the links of nobody", () => {
  follow(screensDeepLink.seeAll);
  expect(dispatch).toHaveBeenCalledWith(expect.objectContaining({ type: OPEN_SYSTEM_MESSAGE_OVERLAY }));
  expect(deepLinkActionRegistry.getActionByLink("")).toBeUndefined();
});
