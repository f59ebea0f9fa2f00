// The customer's consents, which the server keeps as one document.
import { isPlainObject } from "es-toolkit/predicate/isPlainObject";
import { call, put, select, takeLatest } from "typed-redux-saga";
import { getLogger } from "@/framework/log/getLogger";
import { plainFailure } from "@/net/plainFailure";
import { getCustomerState, setCustomerState } from "@/src/modules/vimo-home-revamp/services/muleCustStateService";
import { whilePresent } from "@/src/utils/guarded";
import * as actions from "../actions/policyActions";
import { definition } from "../definition";
import { getCustKey } from "../selectors";
import type { ConsentDocument } from "../types";

const logger = getLogger(definition.moduleName);

async function readConsents(key: string): Promise<ConsentDocument> {
  const consents = await getCustomerState(key);
  if (!isPlainObject(consents)) throw new Error("The stored consents aren't a record");
  return consents;
}

/** Ends without them when they can't be read. The state says so. */
export function* fetchVhisDisclaimerState() {
  try {
    const consents = yield* call(readConsents, yield* select(getCustKey));
    yield* put(actions.fetchVhisDisclaimStateSuccess(consents));
    return consents;
  } catch (error) {
    const failure = plainFailure(error);
    logger.error(`Fetch consents error: ${JSON.stringify(failure)}`);
    yield* put(actions.fetchVhisDisclaimStateFailure(failure));
    return {};
  }
}

export function* resetVhisDisclaimerState() {
  try {
    yield* call(setCustomerState, yield* select(getCustKey), {});
    yield* put(actions.resetVhisDisclaimStateSuccess({}));
    yield* put(actions.fetchVhisDisclaimStateSuccess({}));
  } catch (error) {
    yield* put(actions.resetVhisDisclaimStateFailure({ errorCode: plainFailure(error) }));
  }
}

export function* vhisDisclaimerSaga() {
  yield* takeLatest(actions.resetVhisDisclaimStateRequest, whilePresent(resetVhisDisclaimerState));
}
