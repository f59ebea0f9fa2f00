// Copies a card's settings into a state of their own when `COMPONENT_MOUNTED` is dispatched. Nothing dispatches it yet.
import type { UnknownAction } from "@reduxjs/toolkit";
import { put, select, takeLatest } from "typed-redux-saga";
import { emptyRecord } from "@/framework/empty";
import { getCardViewConfig } from "./selectors";

export function createCardState(moduleName: string) {
  const COMPONENT_MOUNTED = `app/${moduleName}/actions/deepLinkActions/COMPONENT_MOUNTED`;
  const CONTENT_LOADED = `app/${moduleName}/actions/deepLinkActions/CONTENT_LOADED`;

  function eHubReducer(state: { config?: unknown } = emptyRecord, action: UnknownAction) {
    if (action.type === CONTENT_LOADED) return { config: action.config };
    return action.type === COMPONENT_MOUNTED ? { config: emptyRecord } : state;
  }
  function* ehubSaga() {
    yield* takeLatest(COMPONENT_MOUNTED, function* () {
      yield* put({ type: CONTENT_LOADED, config: yield* select(getCardViewConfig, moduleName) });
    });
  }
  return { eHubReducer, ehubSaga };
}
