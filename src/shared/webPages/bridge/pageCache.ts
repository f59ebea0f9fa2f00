// Small values that pages keep under names of their own: until the app ends, or on the device. The insurer's pages
// share theirs. What any other page keeps is for the pages of its site alone.
import * as plainStore from "@/platform/storage/plainStore";
import { isAppKey } from "./appKeys";
import type { PageAction, PageActions, PageRequest } from "./pageRequest";

const isEmpty = (value: unknown): boolean => value === undefined || value === null || value === "";

/** Under which name the app keeps the value. Nothing when the page may not use it. */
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
