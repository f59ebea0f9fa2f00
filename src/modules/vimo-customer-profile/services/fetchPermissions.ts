import { getLogger } from "@/framework/log/getLogger";
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { isRefusal } from "@/net/isRefusal";
import { serializeError } from "@/net/serializeError";
import { uuid } from "@/platform/crypto/uuid";
import { definition } from "../definition";

const logger = getLogger(definition.moduleName);

/** Resolves with the service's JSON. Rejects if the request fails, or for any status but 200. */
export const fetchPermissions = (url: string): Promise<unknown> =>
  logger.inProcess("FETCH_PERMISSIONS", async (process) => {
    logger.debug(`Fetch permissions - start, url: ${url}`, process);
    try {
      if (!url) throw new Error("No address for permissions is configured");
      const options = { method: "GET", headers: { "x-jovhk-msgid": uuid() } };
      const reply = await duVirFetchWithToken(url, options, undefined, isRefusal);
      if (reply.status !== 200) throw reply;
      const body = await reply.json();
      logger.info(`Fetch permissions - finish, duration: ${logger.measure(process)}ms`, process);
      return body;
    } catch (failure) {
      logger.error(`Fetch permissions - error, e: ${JSON.stringify(serializeError(failure))}`, process);
      throw failure;
    }
  });
