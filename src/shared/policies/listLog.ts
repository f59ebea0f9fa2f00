/*
 * Logs the course of loading a policy list: its start, its result with the time taken, and
 * sections that the feature doesn't require. Each function reads the store when it's called, so an
 * entry shows the state of that moment. One constant tags the entries and names the measurement,
 * whose marks are cleared only after the duration has been read.
 */
import { store } from "@/framework/store/storeIndex";
import { getPostLoginFeatureList } from "@/framework/system/systemSelectors";
import { getCustomerLobs } from "@/src/shared/customer/selectors";
import type { PolicySectionRef } from "./getSectionState";
import { LOG_FILTERED_POLICY_LIST, logger } from "./log";
import type { SectionOptions } from "./sectionOptions";

const lobs = () => getCustomerLobs(store.getState()).filter(Boolean).join(", ");

export const logListStart = (): void =>
  logger.info(`Policy List start Customer LOB: ${lobs()}`, LOG_FILTERED_POLICY_LIST);

export function logListResult(sections: readonly PolicySectionRef[]): void {
  const summaries = sections.filter((section) => section.hasPolicy()).map((section) => section.getLogSummary());
  const result = `${lobs()}. ${summaries.filter(Boolean).join(", ")}`;
  const duration = logger.measure(LOG_FILTERED_POLICY_LIST);
  logger.info(`Policy List Result - Customer LOB: ${result}, duration: ${duration}ms`, LOG_FILTERED_POLICY_LIST);
  logger.clearMarks(LOG_FILTERED_POLICY_LIST);
}

/** Logs if the feature's list doesn't include this section, so that support knows why it's empty. */
export function logIfNotRequired(
  { lob = "", countedAs, loggedAs = countedAs }: SectionOptions,
  featureId: string,
): void {
  const entry = getPostLoginFeatureList(store.getState()).find(({ feature }) => feature === featureId);
  // Without a `lob` there's nothing to compare, so nothing is logged. If the feature isn't in the
  // list at all, `entry` is undefined and the message is logged.
  if (!lob || entry?.lobs.some((code) => code.startsWith(lob))) return;
  logger.info(`Fetch ${loggedAs} Policy is not required`, LOG_FILTERED_POLICY_LIST);
}
