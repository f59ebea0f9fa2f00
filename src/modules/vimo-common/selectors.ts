import { emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { CommonConfig, Disclaimers } from "@/src/shared/messages/commonTypes";

const config = (state: RootState): CommonConfig => state["vimo-common"]?.config ?? emptyRecord;

export const getDisclaimers = (state: RootState): Disclaimers => config(state).disclaimers ?? emptyRecord;

/** Returns the link of a share template. */
export function getTemplateId(state: RootState, templateId: string): LinkTemplate | undefined {
  const templates = config(state).share ?? emptyRecord;
  return Object.hasOwn(templates, templateId) ? templates[templateId] : undefined;
}
