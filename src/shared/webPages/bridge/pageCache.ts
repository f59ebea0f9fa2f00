// Values that pages store under their own ids: in memory, or on the device with `persist`. Trusted pages share them.
// Other pages see only the values of their own origin.
import * as plainStore from "@/platform/storage/plainStore";
import { isAppKey } from "./appKeys";
import type { PageAction, PageActions, PageRequest } from "./pageRequest";

const isEmpty = (value: unknown): boolean => value === undefined || value === null || value === "";

/** Returns the value's key in the app's store, or "" if the page may not use this id. */
function nameOf({ payload, isTrusted, pageUrl }: PageRequest): string {
  const id = isEmpty(payload.id) ? "" : String(payload.id);
  if (!id || isAppKey(id)) return "";
  return isTrusted ? id : `${new URL(pageUrl).origin}/${id}`;
}

const keep: PageAction = (request) => {
  const { value, persist } = request.payload;
  const id = nameOf(request);
  if (!id || isEmpty(value)) return;
  request.host.setCacheValue(id, value);
  if (persist === true) plainStore.set(id, typeof value === "string" ? value : JSON.stringify(value));
};

const answer: PageAction = (request) => {
  const { host, reply } = request;
  const id = nameOf(request);
  const value = Object.hasOwn(host.cacheValues, id) ? host.cacheValues[id] : undefined;
  if (!id) return reply("");
  if (!isEmpty(value)) return reply(value);
  plainStore.get(id).then(
    (stored) => reply(stored ?? ""),
    () => reply(""),
  );
};

const forget: PageAction = (request) => {
  const id = nameOf(request);
  if (!id) return;
  request.host.removeCacheValue(id);
  plainStore.remove(id);
};

export const cacheActions: PageActions = {
  "@VIMO_JS/SET_CACHE_VALUE": keep,
  "@VIMO_JS/GET_CACHE_VALUE": answer,
  "@VIMO_JS/REMOVE_CACHE_VALUE": forget,
};
