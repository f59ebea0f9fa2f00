// Who has asked for a call learns that we may not know of it, also when the phone ends the app before the answer: he'd
// wait for a call that never comes.
import { emptyList } from "@/framework/empty";
import { persistor, store } from "@/framework/store/storeIndex";
import { t } from "@/framework/texts";
import { uuid } from "@/platform/crypto/uuid";
import { type HomeMessage, showOnHome } from "@/src/shared/messages/showOnHome";
import { leadLeft, leadSettled } from "../reducers/unheardLeadsReducer";
import "@/src/shared/offers/texts";

const getUnheardLeads = () => store.getState().persistedReducer?.["vimo-my-privileges-leads"] ?? emptyList;

/** Those of which this process tells. */
const known = new Set<string>();

/** For when there is nothing more to tell. Resolves once the next start knows it, too. */
export type Settle = () => Promise<void>;

function know(id: string): Settle {
  known.add(id);
  return async () => {
    store.dispatch(leadSettled(id));
    await persistor()?.flush();
  };
}

/** For one that is about to leave. */
export function expectNews(): Settle {
  const id = uuid();
  store.dispatch(leadLeft(id));
  return know(id);
}

/** Nobody knows whether a lead has arrived that got no answer. */
export const sayLost = (): HomeMessage => ({ title: t("UI_LEAD_LOST"), message: t("UI_LEAD_LOST_MESSAGE") });

/** For each launch. */
export function showLostLeads(): void {
  for (const id of getUnheardLeads()) if (!known.has(id)) showOnHome(sayLost, know(id));
}

/** Who leaves won't read it on the home screen. */
export const getUnheardLeadsWarning = (): string | undefined =>
  getUnheardLeads().length > 0 ? t("UI_LEAD_LOST") + t("FULL_STOP") : undefined;
