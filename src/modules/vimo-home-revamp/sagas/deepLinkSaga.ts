import { call, put, takeLatest } from "typed-redux-saga";
import { setBottomsheetExpanded } from "@/framework/sharedActions";
import { plainFailure } from "@/net/plainFailure";
import { goToTab } from "@/src/utils/goToTab";
import { whilePresent } from "@/src/utils/guarded";
import * as actions from "../actions/deepLinkActions";
import { setPromoTabState } from "../actions/homePageActions";
import { definition } from "../definition";

function* goHome() {
  try {
    yield* call(goToTab, definition.moduleName);
    yield* put(actions.deepLinkToVimoHomeSuccess());
  } catch (error) {
    yield* put(actions.deepLinkToVimoHomeFailure(plainFailure(error)));
  }
}

function* openSheet(action: ReturnType<typeof actions.deepLinkToBottomSheet>) {
  yield* goHome();
  yield* put(setPromoTabState({ promoTabState: action.payload.promoTabState }));
  yield* put(setBottomsheetExpanded({ bottomSheetExpanded: true }));
}

export function* deepLinkSaga() {
  yield* takeLatest(actions.deepLinkToVimoHome, whilePresent(goHome));
  yield* takeLatest(actions.deepLinkToBottomSheet, whilePresent(openSheet));
}
