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
import { launch, register, sent, show } from "./testPinScreen";

const below = bindScreenInfo("sample", "home")(() => null);
const anyPage = bindScreenInfo("vimo-webview", "vimoWebView")(() => null);
const link = "vivuzizersit://vimo-login/loginFailureWebview?url=https%3A%2F%2Fwww.jov.example%2Frefused";
const openLink = (origin: "app" | "outside") => (id: string) =>
  store.dispatch(deepLinkToLoginFailureWebview(id, link, origin));

/** Slow machines need more time to open a page. */
const longTimeout = { timeout: 10_000 };

afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

test.each<[what: string, signsOut: boolean, open: (componentId: string) => unknown]>([
  ["the page that explains the refusal", true, openLink("app")],
  [
    "the same page, if the customer would lose something and stays,",
    false,
    (id) => {
      setModuleList(new Map([["a", { load: () => ({}), signOutWarning: () => "Your letter goes." }]]));
      simulate({ dialogs: { alert: 1 } });
      openLink("app")(id);
    },
  ],
  ["the page of an untrusted link", false, openLink("outside")],
  ["the screen without a page", false, (id) => navigate(id, loginFailureWebViewBinding)],
])("the back key on %s signs out: %s", async (_what, signsOut, open) => {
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
  await waitFor(() => expect(currentTree().tabs[0]).toHaveLength(2), longTimeout);
  await after(() => emit({ type: "back" }), 600);
  await waitFor(() => expect(sent.some(({ type }) => type === SIGN_OUT_START)).toBe(signsOut), longTimeout);
});
