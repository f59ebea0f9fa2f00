import { act, cleanup, waitFor } from "@testing-library/react";
import { SIGN_OUT_START } from "@/framework/actionTypes";
import { setModuleList } from "@/framework/loadModules";
import { navigate } from "@/framework/navigation/navigationService";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { sagaRegistry, screenRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { currentTree } from "@/platform/navigation/navigation";
import { emit, simulate } from "@/platform/simulator";
import { deepLinkToLoginFailureWebview } from "../actions/deepLinkActions";
import { deepLinkSaga } from "../sagas/deepLinkSaga";
import { loginFailureWebViewBinding } from "./loginFailureWebView";
import { launch, register, sent, show } from "./testPhone";

const below = bindScreenInfo("sample", "home")(() => null);
const anyPage = bindScreenInfo("vimo-webview", "vimoWebView")(() => null);
const link = "vivuzizersit://vimo-login/loginFailureWebview?url=https%3A%2F%2Fwww.jov.example%2Frefused";
const openLink = (origin: "app" | "outside") => (id: string) =>
  store.dispatch(deepLinkToLoginFailureWebview(id, link, origin));

/** Slow machines need more time to open a page. */
const patient = { timeout: 10_000 };

afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

test.each<[what: string, signsOut: boolean, open: (componentId: string) => unknown]>([
  ["the page that tells why", true, openLink("app")],
  [
    "the page that tells why, whose customer would lose a letter by it and stays,",
    false,
    (id) => {
      setModuleList(new Map([["a", { load: () => ({}), signOutWarning: () => "Your letter goes." }]]));
      simulate({ dialogs: { alert: 1 } });
      openLink("app")(id);
    },
  ],
  ["a stranger's link to it", false, openLink("outside")],
  ["a link to its bare screen", false, (id) => navigate(id, loginFailureWebViewBinding)],
])("back on %s signs out: %s", async (_what, signsOut, open) => {
  await launch();
  simulate({ buildSettings: { TRUSTED_HOSTS: "jov.example" } });
  for (const screen of [anyPage, loginFailureWebViewBinding]) {
    screenRegistry.register(screen);
    register(screen);
  }
  sagaRegistry.register("vimo-login", "deepLink", deepLinkSaga);
  await show(below);
  const after = (step: () => unknown, ms: number) =>
    act(async () => {
      step();
      await new Promise((resolve) => setTimeout(resolve, ms));
    });
  await after(() => open(currentTree().tabs[0]?.[0]?.id ?? ""), 1500);
  await waitFor(() => expect(currentTree().tabs[0]).toHaveLength(2), patient);
  await after(() => emit({ type: "back" }), 600);
  await waitFor(() => expect(sent.some(({ type }) => type === SIGN_OUT_START)).toBe(signsOut), patient);
});
