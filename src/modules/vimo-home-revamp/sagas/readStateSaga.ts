// Reads and writes the read state in the customer-state store: what the customer has seen.
import { isEqual } from "es-toolkit/predicate/isEqual";
import { isPlainObject } from "es-toolkit/predicate/isPlainObject";
import { call, put, select, takeEvery } from "typed-redux-saga";
import { postCustState } from "@/net/postCustState";
import { serializeError } from "@/net/serializeError";
import * as actions from "@/src/shared/customer/actions/readStateActions";
import { getEntryId } from "@/src/shared/customer/newMarks";
import {
  getChannel,
  getCustKey,
  getIsReadStateKnown,
  getReadState,
  getSetCustomerStateUrl,
} from "@/src/shared/customer/selectors";
import { getCustomerState } from "@/src/shared/customer/services/muleCustStateService";
import type { ReadState, ReadStateEntry } from "@/src/shared/customer/types";
import { latest, queued, whileUnlocked } from "@/src/utils/guarded";

async function read(custKey: string): Promise<ReadState> {
  const value = await getCustomerState(custKey);
  const record = isPlainObject(value) ? (value as ReadState) : {};
  return { ...record, features: Array.isArray(record.features) ? record.features : [] };
}

function* fetchReadState({ successAction, failureAction }: actions.ReadStateRequest) {
  try {
    const custKey = yield* select(getCustKey);
    yield* put({ type: successAction, payload: yield* call(read, custKey) });
  } catch (error) {
    yield* put({ type: failureAction, payload: serializeError(error) });
  }
}

function* write(value: string) {
  const url = yield* select(getSetCustomerStateUrl);
  const channel = yield* select(getChannel);
  const custKey = yield* select(getCustKey);
  const reply = yield* call(postCustState, url, channel, custKey, value);
  return reply.status === 200;
}

const clicksOf = (entry: ReadStateEntry): number => (typeof entry === "string" ? 1 : (entry.clickCount ?? 0));

/**
 * Merges a new list with the stored one. If the customer is quick, the new list was made before the last change was
 * stored, and lacks it.
 */
function withStored(list: readonly ReadStateEntry[], stored: readonly ReadStateEntry[]): ReadStateEntry[] {
  const findIn = (entries: readonly ReadStateEntry[], entry: ReadStateEntry) =>
    entries.find((other) => getEntryId(other) === getEntryId(entry));
  const latest = list.map((entry) => {
    const known = findIn(stored, entry);
    return known && clicksOf(known) > clicksOf(entry) ? known : entry;
  });
  return [...latest, ...stored.filter((entry) => !findIn(list, entry))];
}

function* updateReadStateSaga({ payload }: ReturnType<typeof actions.updateReadState>) {
  const list = payload.newReadStateFeatures;
  if (!(yield* select(getIsReadStateKnown))) return;
  const stored = yield* select(getReadState);
  const features = withStored(list, stored);
  if (isEqual(features, stored)) return;
  if (!(yield* write(encodeURI(JSON.stringify({ features }))))) return;
  // The next update builds on this list, even if the refresh takes long.
  yield* put(actions.refreshReadStateSuccess({ features }));
  yield* put(actions.refreshReadStateRequest());
}

function* resetReadStateSaga() {
  if (yield* write("")) yield* put(actions.fetchReadStateRequest());
}

export function* readStateSaga() {
  yield* latest(actions.FETCH_READ_STATE_REQUEST, fetchReadState);
  yield* latest(actions.REFRESH_READ_STATE_REQUEST, fetchReadState);
  yield* takeEvery(actions.UPDATE_READ_STATE_REQUEST, whileUnlocked(queued(updateReadStateSaga)));
  yield* latest(actions.RESET_READ_STATE_REQUEST, resetReadStateSaga);
}
