// Reads and writes the customer's record of accepted terms. It's in the customer-state store, with a separate key for
// each version of the terms.
import { isPlainObject } from "es-toolkit/predicate/isPlainObject";
import { call, put, select, takeLeading } from "typed-redux-saga";
import { VIMO_HOME_REVAMP_APPEARED } from "@/framework/actionTypes";
import { fetchAccessTokenSuccess } from "@/net/auth/tokenActions";
import { getCustState } from "@/net/getCustState";
import { parseCustValue } from "@/net/parseCustValue";
import { postCustState } from "@/net/postCustState";
import { serializeError } from "@/net/serializeError";
import { latest, whileUnlocked } from "@/src/utils/guarded";
import * as actions from "../actions/tncActions";
import { getChannel, getCustKey, getGetCustomerStateUrl, getSetCustomerStateUrl } from "../selectors";
import type { TncRecord } from "../types";
import { askForTermsOnHome } from "./askForTerms";

/** The consent to direct marketing has its own key, for other systems. */
const DIRECT_MARKETING = "VimoDM";

async function read(url: string, channel: string, custKey: string): Promise<TncRecord> {
  const reply = await getCustState(url, channel, custKey);
  if (reply.status !== 200) throw reply;
  const entries = await reply.json();
  const value: unknown = Array.isArray(entries) ? entries[0]?.custValue : undefined;
  const record = typeof value === "string" && value ? parseCustValue(value) : {};
  return isPlainObject(record) ? (record as TncRecord) : {};
}

function* fetchTncState() {
  const custKey = yield* select(getCustKey);
  const url = yield* select(getGetCustomerStateUrl);
  const channel = yield* select(getChannel);
  try {
    const custValue = yield* call(read, url, channel, custKey);
    yield* put(actions.fetchTncStateSuccess({ custKey, custValue }));
  } catch (error) {
    yield* put(actions.fetchTncStateFailure(serializeError(error)));
  }
}

const encode = (record: TncRecord) => encodeURI(JSON.stringify(record));

function* write(custKey: string, value: string, channel?: string) {
  const url = yield* select(getSetCustomerStateUrl);
  const ownChannel = yield* select(getChannel);
  return yield* call(postCustState, url, channel ?? ownChannel, custKey, value);
}

function* putTncState({ payload: record }: ReturnType<typeof actions.putTncStateRequest>) {
  try {
    const custKey = yield* select(getCustKey);
    const reply = yield* write(custKey, encode(record));
    yield* write(DIRECT_MARKETING, encode({ DM: record.DM || "N" }));
    if (reply.status !== 200) throw reply;
    yield* put(actions.putTncStateSuccess(record));
    yield* put(actions.fetchTncStateSuccess({ custKey, custValue: record }));
  } catch (error) {
    yield* put(actions.putTncStateFailure(serializeError(error)));
  }
}

// For tests. A failure is only logged.

function* resetTncState() {
  const reply = yield* write(yield* select(getCustKey), "");
  yield* write(DIRECT_MARKETING, "");
  if (reply.status === 200) yield* put(actions.fetchTncStateRequest());
}

function* resetCustomerState({ payload }: ReturnType<typeof actions.resetCustomerStateRequest>) {
  const { channel, custKey } = payload ?? {};
  if (!channel || !custKey) return;
  const reply = yield* write(custKey, "", channel);
  if (reply.status === 200) yield* put(actions.fetchTncStateRequest());
}

export function* tncSaga() {
  // The first request runs at the sign-in, while a new customer sets their PIN. Later ones are ignored until it has
  // ended, since its response serves them, too.
  yield* takeLeading([actions.fetchTncStateRequest, fetchAccessTokenSuccess], whileUnlocked(fetchTncState));
  yield* latest(actions.putTncStateRequest, putTncState);
  yield* latest(actions.resetTncStateRequest, resetTncState);
  yield* latest(actions.resetCustomerStateRequest, resetCustomerState);
  yield* latest(VIMO_HOME_REVAMP_APPEARED, askForTermsOnHome);
}
