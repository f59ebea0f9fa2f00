// Creates the actions of links that report their outcome: "<name>_REQUEST", and then "<name>_SUCCESS" or
// "<name>_FAILURE".
import { createAction } from "@reduxjs/toolkit";
import { put } from "typed-redux-saga";
import { type FollowedLink, withLink } from "@/framework/withLink";
import { type SerializedError, serializeError } from "@/net/serializeError";

/** `request` and `failure` replace the usual endings of these two action types. */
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

/** Returns a saga that opens a link and reports the outcome. `onFailure` can show the customer a message. */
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
