import { call, put } from "typed-redux-saga";
import { setBottomsheetExpanded } from "@/framework/sharedActions";
import { linkHandler } from "@/src/utils/createLinkActions";
import { goToTab } from "@/src/utils/goToTab";
import { latest } from "@/src/utils/guarded";
import * as actions from "../actions/deepLinkActions";
import { setPromoTabState } from "../actions/homePageActions";
import { definition } from "../definition";

const goHome = linkHandler(actions.homeLink, function* () {
  yield* call(goToTab, definition.moduleName);
});

function* openSheet(action: ReturnType<typeof actions.deepLinkToBottomSheet>) {
  yield* goHome(action);
  yield* put(setPromoTabState({ promoTabState: action.payload.promoTabState }));
  yield* put(setBottomsheetExpanded({ bottomSheetExpanded: true }));
}

export function* deepLinkSaga() {
  yield* latest(actions.deepLinkToVimoHome, goHome);
  yield* latest(actions.deepLinkToBottomSheet, openSheet);
}
