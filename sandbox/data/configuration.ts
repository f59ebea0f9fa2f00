// Types of the configuration services' responses.

export interface AppInfo {
  appVersion: AppVersion;
  moduleConfig: ModuleConfig;
  systemStatus: SystemStatus;
}

interface AppVersion {
  statusCode?: "MANDATORY_UPGRADE" | "ADVISED_UPGRADE";
  /** Seconds until the app shows a dismissed upgrade advice again. */
  reconfirmDelay?: number;
  title?: Texts;
  message?: Texts;
  url?: string;
  iosAppLink?: string;
  androidAppLink?: string;
}

export interface ModuleConfig {
  version: string;
  status: string;
  entryPoint: { module: string; screen?: string };
  /** The features to load, with their settings, in the order of the tabs. */
  modules: Record<string, Record<string, unknown>>;
}

interface SystemStatus {
  status?: "MAINTENANCE";
  en?: StatusText;
  zh?: StatusText;
}

interface StatusText {
  title: string;
  content: string;
  cs?: unknown;
}

export interface Texts {
  en: string;
  zh: string;
}

export type YesNo = "Y" | "N";
