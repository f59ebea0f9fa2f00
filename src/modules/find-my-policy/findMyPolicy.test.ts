import { waitFor } from "@testing-library/react";
import { loadModules, setModuleList } from "@/framework/loadModules";
import { setSimpleRoot } from "@/framework/navigation/navigationService";
import { deepLinkActionRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { currentTree, registerScreen } from "@/platform/navigation/navigation";
import { moduleList } from "../moduleList";
import { searchLink } from "./deepLinkActions";
import type { FindMyPolicyPage } from "./types";

const page = {
  id: "findmypolicy",
  url: "https://www.jov.example/${LANGUAGE}/find?from=${env}",
  label: { en: "Find My Policy" },
};

const sent: string[] = [];
const { dispatch } = store;

/** Opens the link, and resolves with the screen on top. */
async function follow(link: string, featureList: FindMyPolicyPage[] = [page]) {
  await loadModules({ modules: { "find-my-policy": { ui: { featureList } as object } } });
  const home = currentTree().tabs[0]?.[0]?.id ?? "";
  const action = deepLinkActionRegistry.getActionByLink("find-my-policy")?.(home, `vivuzizersit://${link}`, "page");
  sent.length = 0;
  store.dispatch(action ?? { type: "none" });
  await waitFor(() => expect(sent.length).toBeGreaterThan(1));
  return currentTree().tabs[0]?.at(-1);
}

beforeEach(() => {
  resetForTests();
  jest.spyOn(store, "dispatch").mockImplementation((action) => {
    sent.push(action.type);
    return dispatch(action);
  });
  setModuleList(moduleList);
  registerScreen("home", () => () => null);
  setSimpleRoot("home");
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ["find-my-policy", { label: "Find My Policy" }],
  ["find-my-policy?label=Add&isHideBottomTabs=true&isModal=true", { label: "Add", isHideBottomTabs: true }],
])("%s opens the page", async (link, options) => {
  const screen = await follow(link);
  const webViewUrl = "https://www.jov.example/en/find?from=app";
  expect(screen).toMatchObject({ name: "find-my-policy/webView", passProps: { webViewUrl, ...options } });
  // With `isModal`, the screen's buttons would try to close a modal that doesn't exist.
  expect(screen?.passProps).not.toHaveProperty("isModal");
  await waitFor(() => expect(sent).toContain(searchLink.success.type));
});

test.each([
  ["no page is configured", "", []],
  ["the page has no address", "", [{ id: "findmypolicy" }]],
  ["the link's styles are broken", "?injectCss={", [page]],
])("nothing opens when %s", async (_why, query, featureList) => {
  expect(await follow(`find-my-policy${query}`, featureList)).toMatchObject({ name: "home" });
  expect(sent).toContain(searchLink.failure.type);
});
