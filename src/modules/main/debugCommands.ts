// Commands for developers, for a running app: open links, dispatch actions, inspect the sign-in.
import { FETCH_USER_CONFIG_FROM_SERVER_REQUEST, LOAD_USER_CONFIG } from "@/framework/actionTypes";
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import { navigate } from "@/framework/navigation/navigationService";
import { screenRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { deepLinkFormat, type LinkTemplate } from "@/net/deepLinkFormat";
import { type DebugCommand, logForDevelopers, registerCommand } from "@/platform/developerTools";
import { openUrl } from "@/platform/links/links";
import { frontScreenId } from "@/platform/navigation/navigation";

const text = (name: string) => ({ name, type: "string" });

const open = (link: string | LinkTemplate, language?: string) => openUrl(deepLinkFormat(link, language));

/** A member of the sandbox's group policy. */
const SAMPLE_MEMBER = {
  policyNumber: "EB012345",
  certificateNumber: "0001",
  dependentNumber: "1",
  entityCode: "DOD",
};

const readPayload = (payload = ""): unknown => (payload.startsWith("{") ? JSON.parse(payload) : payload || undefined);

/** Returns the value at a path such as "additionalAccessTokens.0.token". */
function find(root: unknown, path: string): unknown {
  return path.split(".").reduce<unknown>((value, key) => {
    const isOwn = typeof value === "object" && value !== null && Object.hasOwn(value, key);
    return isOwn ? (value as Record<string, unknown>)[key] : undefined;
  }, root);
}

/**
 * Returns whether there is a value, and the tokens' times. The value itself must not get into a developer's log: it may
 * be a token or the customer's id.
 */
function describeAuth(key: string): string {
  const auth = store.getState().persistedReducer?.auth;
  if (!find(auth, key)) return "No state found";
  const { fetchTime, expiresIn, refreshTokenExpiresIn } = auth ?? {};
  return `A value is stored. ${JSON.stringify({ fetchTime, expiresIn, refreshTokenExpiresIn })}`;
}

const commands: DebugCommand[] = [
  {
    command: "Vimo Webview",
    title: "Open Vimo Webview",
    description: "Example: https://www.jov.example/en",
    args: [text("httpPath"), { name: "isModal", type: "boolean" }],
    handler: (httpPath: string, isModal?: boolean) =>
      open({ host: "vimo-webview", query: { url: httpPath, isModal: Boolean(isModal) } }),
  },
  {
    command: "Mobile Open Deeplink",
    title: "Mobile String Deeplink",
    description: "Example: vimo-my-privileges/details-view?moduleName=vimo-ps-fertility-solution",
    args: [text("deeplinkPath")],
    handler: (deeplinkPath: string) => openUrl(`${globalAppConfigs().urlScheme}://${deeplinkPath}`),
  },
  {
    command: "EB Banner deeplink",
    title: "EB Banner deeplink",
    args: [text("landingUrl")],
    handler: (landingUrl?: string) =>
      landingUrl && open({ host: "vimo-banner-routing", query: { landingUrl, ...SAMPLE_MEMBER } }),
  },
  {
    command: "Reload post-login",
    title: "Reload post-login",
    description: "Click to fetch post-login again",
    handler: () => {
      store.dispatch({ type: "app/vimo-login/actions/authActions/CLEAR_CACHE_POST_LOGIN" });
      store.dispatch({ type: FETCH_USER_CONFIG_FROM_SERVER_REQUEST, payload: { forceUpdate: true } });
      store.dispatch({ type: LOAD_USER_CONFIG });
    },
  },
  {
    command: "Top-up Claim Confirmation",
    description: "Clicked anything to target field to trigger",
    args: [text("claimConfirmation")],
    handler: (claimConfirmation?: string) => {
      if (!claimConfirmation) return;
      const page = screenRegistry.getScreenByModuleScreen("vimo-eb", "makeNewClaimConfirmation");
      const sentClaim = { id: "sample", policy: SAMPLE_MEMBER, outcome: "sent" };
      navigate(frontScreenId(), page?.component, "", { sentClaim });
    },
  },
  {
    command: "Mobile Json Deeplink",
    title: "Mobile Json Deeplink, language default: en",
    description:
      'Example: {"host": "vimo-webview", "query": {"url": "https://www.jov.example", "label": {"en": "Claims", "zh": "索償"}}}; language: en or zh',
    args: [text("deeplinkJson"), text("language")],
    handler: (deeplinkJson: string, language = "en") => open(JSON.parse(deeplinkJson) as LinkTemplate, language),
  },
  {
    command: "Dispatch action",
    title: "Dispatch action",
    description: "   action: USER_CHANGE_LOCALE   payload: en / zh   ",
    args: [text("action"), text("payload")],
    handler: (type: string, payload?: string) => store.dispatch({ type, payload: readPayload(payload) }),
  },
  {
    command: "Mobile Get persistedReducer auth",
    title: "Mobile Get persistedReducer auth",
    description: "Keys: token, refreshToken, jovId, additionalAccessTokens.0.token",
    args: [text("key")],
    handler: (key: string) => logForDevelopers(`persistedReducer auth ${key}:\n${describeAuth(key)}`),
  },
];

export function registerDebugCommands(): void {
  for (const command of commands) registerCommand(command);
}
