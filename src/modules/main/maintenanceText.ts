import { isPlainObject } from "es-toolkit/predicate/isPlainObject";
import type { MaintenanceText, SystemStatus } from "@/framework/system/types";
import { t } from "@/framework/texts";

/**
 * Returns the text of the maintenance page in the customer's language. If there is none, returns the text in another
 * language, or a general message.
 */
export function maintenanceText(systemStatus: SystemStatus, language: string): MaintenanceText {
  const { status: _status, ...texts } = systemStatus;
  const byLanguage = new Map<string, MaintenanceText | undefined>(Object.entries(texts));
  const candidates = [byLanguage.get(language), byLanguage.get("en"), ...byLanguage.values()];
  return candidates.find(isPlainObject) ?? { content: t("UI_APP_START_FAILURE_MESSAGE") };
}
