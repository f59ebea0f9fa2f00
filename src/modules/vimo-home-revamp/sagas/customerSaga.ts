// Dispatches the customer's record when the home screen has loaded. `fetchCustomerRequest` fetches it again.
import { call, put, select, takeLatest } from "typed-redux-saga";
import { HOME_PAGE_LOADED } from "@/framework/actionTypes";
import { getLogger } from "@/framework/log/getLogger";
import type { ConsumerLogin } from "@/framework/system/types";
import { statusOf } from "@/net/auth/loginLog";
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { readCustomer } from "@/net/readConfiguration";
import { replyPart } from "@/net/readFields";
import { serializeError } from "@/net/serializeError";
import { uuid } from "@/platform/crypto/uuid";
import {
  fetchCustomerFailure,
  fetchCustomerRequest,
  fetchCustomerSuccess,
} from "@/src/shared/customer/actions/customerActions";
import { getCustomerApiUrl } from "@/src/shared/customer/selectors";
import { UserSession } from "@/src/shared/customer/UserSession";
import { guarded, latest } from "@/src/utils/guarded";
import { definition } from "../definition";

const logger = getLogger(definition.moduleName);

const fetchCustomer = (url = ""): Promise<ConsumerLogin | undefined> =>
  logger.inProcess("FETCH_CUSTOMER", async (process) => {
    try {
      logger.debug(`Fetch customer - start, url: ${url}`, process);
      const headers = { "x-jovhk-msgid": uuid() };
      const reply = await duVirFetchWithToken(`${url}?device=APP`, { method: "GET", headers });
      const duration = logger.measure(process);
      logger.info(
        `Fetch customer - finish, url: ${url}, statusCode: ${reply.status}, duration: ${duration}ms`,
        process,
      );
      if (reply.status !== 200) throw reply;
      return readCustomer(replyPart(await reply.json(), "retrieveLoginInformation"));
    } catch (error) {
      logger.error(`Fetch customer - error, e: ${statusOf(error)}`, process);
      throw error;
    }
  });

function* requestCustomer() {
  try {
    const url = yield* select(getCustomerApiUrl);
    yield* put(fetchCustomerSuccess(yield* call(fetchCustomer, url)));
  } catch (error) {
    yield* put(fetchCustomerFailure({ error: serializeError(error) }));
  }
}

function* dispatchCustomer() {
  const { consumerLogin } = UserSession.getUserSession();
  if (!consumerLogin) return;
  yield* put(fetchCustomerSuccess(consumerLogin));
  UserSession.setUserSession({ consumerLogin: undefined });
}

export function* customerSaga() {
  yield* latest(fetchCustomerRequest, requestCustomer);
  yield* takeLatest(HOME_PAGE_LOADED, guarded(dispatchCustomer));
}
