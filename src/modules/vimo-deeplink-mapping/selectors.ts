import { emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";

/** Returns an empty record if the link isn't an alias. */
export function getMappingDeeplink(state: RootState, key: string): string | LinkTemplate {
  const table = state["vimo-deeplink-mapping"]?.config ?? emptyRecord;
  return (Object.hasOwn(table, key) && table[key]) || emptyRecord;
}
