// Decides when the customer must accept terms, and how a tick changes their record.
import type { RootState } from "@/framework/state";
import { getCustKey, getTerms, getTncKey, getTncState } from "./selectors";
import type { Term, TncRecord } from "./types";

/** Returns true if the customer has accepted all terms that aren't optional. */
export const isAccepted = (terms: readonly Term[], record: TncRecord): boolean =>
  terms.every(({ id, optional }) => optional || record[id] === "Y");

/** Returns true if the customer has to accept the terms. A new key means new terms, so they have to accept again. */
export const getIsActionRequired = (state: RootState): boolean =>
  getCustKey(state) !== getTncKey(state) || !isAccepted(getTerms(state), getTncState(state));

/** Returns the initial values of the checkboxes. Drops everything in the record that isn't one of the terms. */
export const recordToEdit = (terms: readonly Term[], saved: TncRecord): TncRecord =>
  Object.fromEntries(terms.map(({ id, defaultValue }) => [id, saved[id] || defaultValue]));

/**
 * Changes the answer to one term. Also stores the consent under PIPL, China's law on personal data, as refused, since
 * customers can't give it here.
 */
export const toggleTerm = (record: TncRecord, id: string): TncRecord => ({
  ...record,
  [id]: (record[id] ?? "N") === "N" ? "Y" : "N",
  PIPL: "N",
});
