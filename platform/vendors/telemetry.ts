// Wraps the vendor's telemetry package. Builds without a key never load it.
import type { ApplicationInsights, IConfig, IConfiguration, ITelemetryItem } from "@microsoft/applicationinsights-web";
import { buildSetting } from "../device/buildSettings";
import { readDevice } from "../device/device";
import { markHandled } from "../markHandled";
import { onReset, recordCall } from "../simulator";
import { hasStandIns } from "./standIn";

export type TelemetryConfig = Partial<IConfiguration & IConfig>;

export interface TelemetryItem {
  /** The package's name for this kind of item, such as "RemoteDependencyData". */
  baseType: string;
  baseData: Record<string, unknown>;
  data: Record<string, unknown>;
  tags: Record<string, string>;
}

/**
 * The package records the headers of every request. These ones contain tokens, keys or the customer's id, so they must
 * be left out.
 */
const SECRET_HEADERS = ["Authorization", "apikey", "x-jovhk-code", "X-Session-Id", "jovId", "Cookie", "Set-Cookie"];

let client: Promise<ApplicationInsights> | undefined;

onReset(() => {
  client = undefined;
});

const initializer = (change: (item: TelemetryItem) => void) => (item: ITelemetryItem) => {
  item.data ??= {};
  item.tags ??= [];
  item.baseData ??= {};
  change({ baseType: item.baseType ?? "", baseData: item.baseData, data: item.data, tags: item.tags });
};

/**
 * LOCAL builds send their reports to the server that replaces the vendors' servers. Requests to that server aren't
 * reported.
 */
function localSettings(): TelemetryConfig {
  if (buildSetting("APP_VERSION_ENV") !== "LOCAL" || !hasStandIns()) return {};
  const server = buildSetting("STAND_IN_URL");
  return {
    endpointUrl: `${server}/telemetry`,
    excludeRequestFromAutoTrackingPatterns: [`${server}/`],
    maxBatchInterval: 1000,
  };
}

async function load(config: TelemetryConfig, due: Promise<unknown>): Promise<ApplicationInsights> {
  await due;
  const { uniqueId, model, systemName, systemVersion } = await readDevice();
  const { ApplicationInsights } = await import("@microsoft/applicationinsights-web");
  const insights = new ApplicationInsights({
    config: {
      ...config,
      ...localSettings(),
      // Otherwise, items that aren't sent yet would be readable in the browser's storage.
      enableSessionStorageBuffer: false,
      isStorageUseDisabled: true,
      disableCookiesUsage: true,
      // These headers link the requests between our own servers. Phones have no origin that the package could compare,
      // so it would send them to partners, too.
      disableCorrelationHeaders: true,
      extensionConfig: {
        AjaxDependencyPlugin: { ignoreHeaders: SECRET_HEADERS },
        // Otherwise the package requests more settings from its maker.
        AppInsightsCfgSyncPlugin: { cfgUrl: "" },
      },
    },
  });
  insights.loadAppInsights();
  const device = {
    "ai.device.id": uniqueId,
    "ai.device.type": "Phone",
    "ai.device.model": model,
    "ai.device.osVersion": `${systemName} ${systemVersion}`,
  };
  insights.addTelemetryInitializer(initializer(({ tags }) => Object.assign(tags, device)));
  return insights;
}

/** Runs `step` as soon as the package has loaded. Does nothing before `start`. */
async function use(name: string, args: unknown[], step: (insights: ApplicationInsights) => void): Promise<void> {
  recordCall("telemetry", name, ...args);
  const insights = await client;
  if (insights) step(insights);
}

/** Loads the package when `due` resolves, because it's large. */
export function start(config: TelemetryConfig, due: Promise<unknown> = Promise.resolve()): void {
  client ??= markHandled(load(config, due));
}

/** Returns the id from the website's analytics cookie, or "" if there is none, as on phones. */
export function webClientId(): string {
  const cookies = typeof document === "undefined" ? "" : document.cookie;
  const [, value = ""] = /(?:^|;\s*)_ga=([^;]*)/.exec(cookies) ?? [];
  return value.split(".").slice(-2).join(".");
}

/** Changes every item that is sent from now on. If several change the same field, the last one wins. */
export function addInitializer(change: (item: TelemetryItem) => void): void {
  markHandled(use("addInitializer", [], (insights) => insights.addTelemetryInitializer(initializer(change))));
}

export function trackPageView(): void {
  markHandled(use("trackPageView", [], (insights) => insights.trackPageView()));
}

/** Sends the collected items now, instead of waiting for more. */
export function flush(): void {
  markHandled(use("flush", [], (insights) => void insights.flush()));
}

export function trackEvent(name: string, properties: Record<string, unknown>): void {
  markHandled(use("trackEvent", [name, properties], (insights) => insights.trackEvent({ name }, properties)));
}
