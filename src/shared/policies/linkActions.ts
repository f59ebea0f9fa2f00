import { createAction } from "@reduxjs/toolkit";
import { withLink } from "@/framework/withLink";
import type { PlainFailure } from "@/net/plainFailure";

/**
 * The actions around one kind of a line's links. `name` is the part of their types that they share. Some types end in a
 * way of their own.
 */
export function linkActions(moduleName: string, name: string, { request = "_REQUEST", failure = "_FAILURE" } = {}) {
  const type = (end: string) => `app/${moduleName}/actions/deepLinkActions/${name}${end}`;
  return {
    request: createAction(type(request), withLink),
    success: createAction(type("_SUCCESS")),
    failure: createAction<PlainFailure>(type(failure)),
  };
}
