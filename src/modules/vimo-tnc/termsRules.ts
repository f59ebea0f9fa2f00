// When the customer has to accept terms, and what his ticks make of the record.
import type { RootState } from "@/framework/state";
import { getCustKey, getTerms, getTncKey, getTncState } from "./selectors";
import type { Term, TncRecord } from "./types";

/** Whether the record has all that the customer must accept. */
export const isAccepted = (terms: readonly Term[], record: TncRecord): boolean =>
  terms.every(({ id, optional }) => optional || record[id] === "Y");

/** Another key means other terms. */
export const getIsActionRequired = (state: RootState): boolean =>
  getCustKey(state) !== getTncKey(state) || !isAccepted(getTerms(state), getTncState(state));

/** What the boxes show at first. Nothing but the terms themselves is taken over. */
export const recordToEdit = (terms: readonly Term[], saved: TncRecord): TncRecord =>
  Object.fromEntries(terms.map(({ id, defaultValue }) => [id, saved[id] || defaultValue]));

/** Nobody can consent to PIPL here: it's written as refused with every change. */
export const toggle = (record: TncRecord, id: string): TncRecord => ({
  ...record,
  [id]: (record[id] ?? "N") === "N" ? "Y" : "N",
  PIPL: "N",
});
