// Connects the app to telemetry. Sends nothing before `init`, which isn't called if the build has no telemetry key.
import { store } from "@/framework/store/storeIndex";
import * as telemetry from "@/platform/vendors/telemetry";
import { cleanReport } from "./cleanReport";
import { getPolicyNumberPattern } from "./selectors";

interface Settings {
  instrumentationKey: string;
  jovId?: string;
  ga4ClientId?: string;
  app: string;
  platform: string;
  disableConsoleLog?: boolean;
  captureCaughtError?: boolean;
  extensions?: telemetry.TelemetryConfig["extensions"];
  /** Resolves when the telemetry package may load. */
  due?: Promise<unknown>;
}

/**
 * The type of the events that the app itself sends. Their senders have already removed the secrets, so `clean` skips
 * them: it would also mask ids that look like policy numbers. All other items come from the telemetry package.
 */
const EVENT = "EventData";

const silent = () => {};

function clean({ baseType, baseData, data }: telemetry.TelemetryItem): void {
  if (baseType === EVENT) return;
  const pattern = getPolicyNumberPattern(store.getState());
  // Doesn't mask the package's own id, since a part of it can look like a policy number.
  const { id, ...others } = baseData;
  Object.assign(baseData, cleanReport(others, pattern));
  Object.assign(data, cleanReport(data, pattern));
}

export class AppInsightsClient {
  private static instance?: AppInsightsClient;
  private isInited = false;
  private accountId?: string;
  private ga4ClientId?: string;

  static getInstance(): AppInsightsClient {
    AppInsightsClient.instance ??= new AppInsightsClient();
    return AppInsightsClient.instance;
  }

  init(settings: Settings): void {
    const { instrumentationKey, jovId = "", ga4ClientId = "", app, platform, extensions = [], due } = settings;
    const config = {
      instrumentationKey,
      accountId: jovId,
      extensions,
      enableAutoRouteTracking: true,
      enableRequestHeaderTracking: true,
      enableResponseHeaderTracking: true,
      enableAjaxErrorStatusText: true,
      enableUnhandledPromiseRejectionTracking: true,
    };
    telemetry.start(config, due);
    this.isInited = true;
    telemetry.addInitializer((item) => {
      clean(item);
      const { data, tags } = item;
      Object.assign(data, { ga4ClientId: this.ga4ClientId ?? (ga4ClientId || telemetry.webClientId()), platform, app });
      if (this.accountId !== undefined) tags["ai.user.accountId"] = this.accountId;
    });
    telemetry.trackPageView();
    if (settings.disableConsoleLog) this.disableConsoleLog();
    if (settings.captureCaughtError ?? true) this.captureCaughtError();
  }

  checkInited(): boolean {
    return this.isInited;
  }

  trackEvent(name: string, properties: Record<string, unknown>): void {
    if (this.isInited) telemetry.trackEvent(name, properties);
  }

  flush(): void {
    if (this.isInited) telemetry.flush();
  }

  /** Sets the customer for everything that is sent from now on. Returns false before `init`. */
  updateAccountId(id: string): boolean {
    this.accountId = id;
    return this.isInited;
  }

  /**
   * Sets the analytics id of this installation for everything that is sent from now on. Returns false before `init`.
   */
  updateGa4ClientId(id: string): boolean {
    this.ga4ClientId = id;
    return this.isInited;
  }

  disableConsoleLog(): void {
    Object.assign(console, { log: silent, info: silent, warn: silent });
  }

  captureCaughtError(): void {
    console.error = silent;
  }
}
