// Links whose outcome is announced: "<name>_REQUEST", and then "<name>_SUCCESS" or "<name>_FAILURE".
import { createAction } from "@reduxjs/toolkit";
import { put } from "typed-redux-saga";
import { type FollowedLink, withLink } from "@/framework/withLink";
import { type SerializedError, serializeError } from "@/net/serializeError";

/** Some types end in a way of their own. */
export function createLinkActions(
  moduleName: string,
  name: string,
  { request = "_REQUEST", failure = "_FAILURE" } = {},
) {
  const type = (end: string) => `app/${moduleName}/actions/deepLinkActions/${name}${end}`;
  return {
    request: createAction(type(request), withLink),
    success: createAction(type("_SUCCESS")),
    failure: createAction<SerializedError>(type(failure)),
  };
}

export type LinkActions = ReturnType<typeof createLinkActions>;

/** The handler that opens such a link. `onFailure` is for who has to be told. */
export const linkHandler = (
  { success, failure }: Pick<LinkActions, "success" | "failure">,
  open: (link: FollowedLink) => Generator,
  onFailure?: (error: unknown) => Generator,
) =>
  function* ({ payload }: { payload: FollowedLink }) {
    try {
      yield* open(payload);
      yield* put(success());
    } catch (error) {
      yield* put(failure(serializeError(error)));
      if (onFailure) yield* onFailure(error);
    }
  };
