// Reads the build settings and the device's language, once.
import { buildSetting } from "@/platform/device/buildSettings";
import { locale } from "@/platform/device/os";

export type Language = "en" | "zh";

function read() {
  const environment = buildSetting("APP_VERSION_ENV");
  const scheme = environment === "PROD" ? "" : environment === "LOCAL" ? "sit" : environment.toLowerCase();
  const deviceLocale = locale();
  return {
    appInfoApiUrl: buildSetting("URL_APP_INFO_API"),
    appSystemStatusUrl: buildSetting("URL_APP_SYSTEM_STATUS_API"),
    appVersionUserAgentPrefix: buildSetting("APP_VERSION_USER_AGENT_PREFIX"),
    appVersionEnv: environment === "PROD" ? "" : `-${environment}`,
    appInsightKey: buildSetting("APP_INSIGHT_KEY"),
    appInsightCaptureCaughtError: buildSetting("APP_INSIGHTS_CAPTURE_CAUGHT_ERROR") === "true",
    appInsightDisableConsoleLog: buildSetting("APP_INSIGHTS_DISABLE_CONSOLE_LOG") === "true",
    queueItQueueId: buildSetting("QUEUE_IT_QUEUE_ID"),
    queueItCampaignQueueId: buildSetting("QUEUE_IT_CAMPAIGN_QUEUE_ID"),
    prismicApiUrl: buildSetting("PRISMIC_API_URL"),
    urlScheme: `vivuzizer${scheme}`,
    deviceLanguage: (deviceLocale.startsWith("zh") || deviceLocale.includes("Hans") ? "zh" : "en") as Language,
    qualtricsProjectId: buildSetting("QUALTRICS_PROJECT_ID"),
    qualtricsBrandId: buildSetting("QUALTRICS_BRAND_ID"),
  };
}

export type GlobalAppConfigs = Readonly<ReturnType<typeof read>>;

let configs: GlobalAppConfigs | undefined;

export function globalAppConfigs(): GlobalAppConfigs {
  configs ??= read();
  return configs;
}

/** For tests: the next call reads the build settings again. */
export function forgetGlobalAppConfigs(): void {
  configs = undefined;
}
