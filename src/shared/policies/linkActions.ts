import { createAction } from "@reduxjs/toolkit";
import type { PlainFailure } from "@/net/plainFailure";
import type { Origin } from "@/platform/links";

/** What the handler of a link is given. */
export interface FollowedLink {
  componentId: string;
  url: string;
  origin: Origin;
}

/**
 * The actions around one kind of a line's links. `name` is the part of their types that they share. Some types end in a
 * way of their own.
 */
export function linkActions(moduleName: string, name: string, { request = "_REQUEST", failure = "_FAILURE" } = {}) {
  const type = (end: string) => `app/${moduleName}/actions/deepLinkActions/${name}${end}`;
  const link = (componentId: string, url: string, origin: Origin = "outside"): { payload: FollowedLink } => ({
    payload: { componentId, url, origin },
  });
  return {
    request: createAction(type(request), link),
    success: createAction(type("_SUCCESS")),
    failure: createAction<PlainFailure>(type(failure)),
  };
}
