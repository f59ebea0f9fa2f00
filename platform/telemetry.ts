// The vendor's telemetry package, which a build without a key never loads.
import type { ApplicationInsights, IConfig, IConfiguration, ITelemetryItem } from "@microsoft/applicationinsights-web";
import { buildSetting } from "./buildSettings";
import { readDevice } from "./device";
import { quiet } from "./quiet";
import { onReset, record } from "./simulator";
import { hasStandIns } from "./standIn";

export type TelemetryConfig = Partial<IConfiguration & IConfig>;

export interface TelemetryItem {
  data: Record<string, unknown>;
  tags: Record<string, string>;
}

/** The package records the headers of every request. These hold tokens, keys and the customer's id. */
const SECRET_HEADERS = ["Authorization", "apikey", "x-jovhk-code", "X-Session-Id", "jovId", "Cookie", "Set-Cookie"];

let client: Promise<ApplicationInsights> | undefined;

onReset(() => {
  client = undefined;
});

const initializer = (change: (item: TelemetryItem) => void) => (item: ITelemetryItem) => {
  item.data ??= {};
  item.tags ??= [];
  change({ data: item.data, tags: item.tags });
};

async function load(config: TelemetryConfig): Promise<ApplicationInsights> {
  const { ApplicationInsights } = await import("@microsoft/applicationinsights-web");
  const isLocal = buildSetting("APP_VERSION_ENV") === "LOCAL" && hasStandIns();
  const insights = new ApplicationInsights({
    config: {
      ...config,
      ...(isLocal && { endpointUrl: `${buildSetting("STAND_IN_URL")}/telemetry` }),
      extensionConfig: {
        AjaxDependencyPlugin: { ignoreHeaders: SECRET_HEADERS },
        // Otherwise the package asks its maker for further settings.
        AppInsightsCfgSyncPlugin: { cfgUrl: "" },
      },
    },
  });
  insights.loadAppInsights();
  const { uniqueId, model, systemName, systemVersion } = await readDevice();
  const device = {
    "ai.device.id": uniqueId,
    "ai.device.type": "Phone",
    "ai.device.model": model,
    "ai.device.osVersion": `${systemName} ${systemVersion}`,
  };
  insights.addTelemetryInitializer(initializer(({ tags }) => Object.assign(tags, device)));
  return insights;
}

/** Calls before `start` do nothing. Those that come while the package loads wait for it. */
async function use(name: string, args: unknown[], step: (insights: ApplicationInsights) => void): Promise<void> {
  record("telemetry", name, ...args);
  const insights = await client;
  if (insights) step(insights);
}

export function start(config: TelemetryConfig): void {
  client ??= quiet(load(config));
}

/** Changes every item that is sent from now on. Later ones win. */
export function addInitializer(change: (item: TelemetryItem) => void): void {
  quiet(use("addInitializer", [], (insights) => insights.addTelemetryInitializer(initializer(change))));
}

export function trackPageView(): void {
  quiet(use("trackPageView", [], (insights) => insights.trackPageView()));
}

export function trackEvent(name: string, properties: Record<string, string>): void {
  quiet(use("trackEvent", [name, properties], (insights) => insights.trackEvent({ name }, properties)));
}
