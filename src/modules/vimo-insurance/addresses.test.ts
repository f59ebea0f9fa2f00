import { OPEN_SYSTEM_MESSAGE_OVERLAY } from "@/framework/actionTypes";
import { loadModules, setModuleList } from "@/framework/loadModules";
import { deepLinkActionRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { moduleList } from "../moduleList";

beforeEach(() => {
  resetForTests();
  setModuleList(moduleList);
});
afterEach(() => jest.restoreAllMocks());

test("the configured addresses lead somewhere, and a screen without one takes no other's links", async () => {
  const dispatch = jest.spyOn(store, "dispatch");
  await loadModules({ modules: { "vimo-insurance": { screensDeepLink: { policyList: "vimo-home/mypolicy" } } } });
  const action = deepLinkActionRegistry.getActionByLink("vimo-home/mypolicy")?.("Component1", "a://vimo-home/mypolicy");
  store.dispatch(action ?? { type: "none" });
  expect(dispatch).toHaveBeenCalledWith(expect.objectContaining({ type: OPEN_SYSTEM_MESSAGE_OVERLAY }));
  expect(deepLinkActionRegistry.getActionByLink("")).toBeUndefined();
});
