import { call, put, select } from "typed-redux-saga";
import { getLogger } from "@/framework/log/getLogger";
import { navigate } from "@/framework/navigation/navigationService";
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { serializeError } from "@/net/serializeError";
import { uuid } from "@/platform/crypto/uuid";
import { latest } from "@/src/utils/guarded";
import { fetchMockDateFailure, fetchMockDateStart, fetchMockDateSuccess, getMockDateApiUrl } from "./mockDate";
import { mockDateScreen } from "./screens";

const logger = getLogger("vimo-mock-date");

async function fetchEntries(url: string) {
  logger.debug(`Fetch API Mock Config - start, url: ${url}`);
  const reply = await duVirFetchWithToken(url, { method: "GET", headers: { "x-jovhk-msgid": uuid() } });
  logger.info(`Fetch API Mock Config - finish, url: ${url}, statusCode: ${reply.status}`);
  if (reply.status !== 200) throw reply;
  return reply.json();
}

function* fetchMockDate({ payload: { componentId } }: ReturnType<typeof fetchMockDateStart>) {
  try {
    navigate(componentId, mockDateScreen);
    const url = (yield* select(getMockDateApiUrl)) ?? "";
    const entries: unknown = yield* call(fetchEntries, url);
    yield* put(fetchMockDateSuccess(Array.isArray(entries) ? entries : null));
  } catch (failure) {
    const error = serializeError(failure);
    logger.error(`Fetch API Mock Config - error, e: ${error.status ?? error.message}`);
    yield* put(fetchMockDateFailure({ error }));
  }
}

export function* mockDateSaga() {
  yield* latest(fetchMockDateStart, fetchMockDate);
}
