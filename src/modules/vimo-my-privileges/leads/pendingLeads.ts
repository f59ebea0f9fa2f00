// Remembers each lead until the customer knows its result. If the system kills the app before that, the next start says
// that we may not have received the lead. Otherwise the customer might wait for a call that never comes.
import { emptyList } from "@/framework/empty";
import { persistor, store } from "@/framework/store/storeIndex";
import { t } from "@/framework/texts";
import { uuid } from "@/platform/crypto/uuid";
import { type HomeMessage, showOnHome } from "@/src/shared/messages/showOnHome";
import { leadSent, leadSettled } from "../reducers/pendingLeadsReducer";
import "@/src/shared/offers/texts";

const getPendingLeads = () => store.getState().persistedReducer?.["vimo-my-privileges-leads"] ?? emptyList;

/** Leads whose result this process will show. */
const trackedLeads = new Set<string>();

/** Call it when the customer needs no more messages about the lead. Resolves when that is saved for the next start. */
export type RemovePendingLead = () => Promise<void>;

function trackLead(id: string): RemovePendingLead {
  trackedLeads.add(id);
  return async () => {
    store.dispatch(leadSettled(id));
    await persistor()?.flush();
  };
}

/** Call it just before a lead is sent. */
export function addPendingLead(): RemovePendingLead {
  const id = uuid();
  store.dispatch(leadSent(id));
  return trackLead(id);
}

/** Returns the message for a lead that has failed or got no response. It may still have arrived. */
export const getLostLeadMessage = (): HomeMessage => ({ title: t("UI_LEAD_LOST"), message: t("UI_LEAD_LOST_MESSAGE") });

/** Called at each launch. Shows a message for each lead that an earlier process has left without a result. */
export function showLostLeads(): void {
  for (const id of getPendingLeads()) if (!trackedLeads.has(id)) showOnHome(getLostLeadMessage, trackLead(id));
}

/** Returns a warning if a lead has no result yet. After a sign-out, the customer wouldn't see it any more. */
export const getPendingLeadsWarning = (): string | undefined =>
  getPendingLeads().length > 0 ? t("UI_LEAD_LOST") + t("FULL_STOP") : undefined;
