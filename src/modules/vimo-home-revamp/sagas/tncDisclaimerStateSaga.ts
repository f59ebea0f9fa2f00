// Reads and writes the customer's accepted disclaimers in the customer-state store.
import { isPlainObject } from "es-toolkit/predicate/isPlainObject";
import { call, put, select, takeEvery } from "typed-redux-saga";
import { getCustState } from "@/net/getCustState";
import { parseCustValue } from "@/net/parseCustValue";
import { postCustState } from "@/net/postCustState";
import { serializeError } from "@/net/serializeError";
import * as actions from "@/src/shared/customer/actions/tncDisclaimerStateActions";
import {
  getGetCustomerStateUrl,
  getKnownTncDisclaimerIds,
  getSetCustomerStateUrl,
} from "@/src/shared/customer/selectors";
import { latest, queued, whileUnlocked } from "@/src/utils/guarded";

const CHANNEL = "vimo";
const KEY = "tncDisclaimerState";

async function read(url: string): Promise<readonly string[]> {
  const reply = await getCustState(url, CHANNEL, KEY);
  if (reply.status !== 200) throw reply;
  const entries: unknown = await reply.json();
  // A wrong response must not count as an empty list: the next write would delete everything that the customer has
  // accepted.
  if (!Array.isArray(entries)) throw reply;
  const value: unknown = entries[0]?.custValue;
  const record = typeof value === "string" && value ? parseCustValue(value) : {};
  const ids = isPlainObject(record) ? (record as { disclaimerIds?: unknown }).disclaimerIds : undefined;
  return Array.isArray(ids) ? ids : [];
}

function* fetchAccepted() {
  try {
    const url = yield* select(getGetCustomerStateUrl);
    const disclaimerIds = yield* call(read, url);
    yield* put(actions.fetchTncDisclaimerStateSuccess({ disclaimerIds }));
  } catch (error) {
    yield* put(actions.fetchTncDisclaimerStateFailure(serializeError(error)));
  }
}

function* write(custValue: string) {
  const url = yield* select(getSetCustomerStateUrl);
  return (yield* call(postCustState, url, CHANNEL, KEY, custValue)).status === 200;
}

/** Adds a disclaimer to the stored list. Reads the list first if it's unknown, so that no entry is lost. */
function* accept({ payload }: ReturnType<typeof actions.putTncDisclaimerState>) {
  const { tncId } = payload;
  if (!tncId) return;
  const held = yield* select(getKnownTncDisclaimerIds);
  const accepted = held ?? (yield* call(read, yield* select(getGetCustomerStateUrl)));
  if (accepted.includes(tncId)) return;
  if (yield* write(encodeURI(JSON.stringify({ disclaimerIds: [...accepted, tncId] })))) {
    yield* put(actions.fetchTncDisclaimerState());
    yield* put(actions.putTncDisclaimerStateSuccess());
  } else {
    yield* put(actions.putTncDisclaimerStateFailure());
  }
}

function* reset() {
  if (yield* write("")) yield* put(actions.fetchTncDisclaimerState());
}

export function* tncDisclaimerStateSaga() {
  yield* latest(actions.fetchTncDisclaimerState, fetchAccepted);
  yield* takeEvery(actions.putTncDisclaimerState, whileUnlocked(queued(accept)));
  yield* latest(actions.resetTncDisclaimerState, reset);
}
