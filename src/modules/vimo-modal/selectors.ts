import { emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import type { ModalTemplate, ModalTemplates } from "./types";

export const getModals = (state: RootState): ModalTemplates => state["vimo-modal"]?.config?.modals ?? emptyRecord;

/** Ignores inherited properties such as "constructor", since template ids also come from links. */
export function getModalTemplate(state: RootState, templateId: string): ModalTemplate | undefined {
  const modals = getModals(state);
  return Object.hasOwn(modals, templateId) ? modals[templateId] : undefined;
}

export const getJourneyNameByModal = (state: RootState, templateId: string): string | undefined =>
  getModalTemplate(state, templateId)?.query?.journeyName;
