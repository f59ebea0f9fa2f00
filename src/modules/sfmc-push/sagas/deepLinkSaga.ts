// Opens the inbox, or one of its messages.
import { call, select, takeLatest } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { findTab, navigate, returnToTab } from "@/framework/navigation/navigationService";
import { closeDocuments } from "@/platform/media/documentViewer";
import { getActiveOverlayName } from "@/src/shared/messages/homePopUps";
import { goToTab } from "@/src/utils/goToTab";
import { latest } from "@/src/utils/guarded";
import * as actions from "../actions/deepLinkActions";
import { definition } from "../definition";
import { detailsScreen } from "../screens/detailsScreen";

const { moduleName } = definition;

function* goToList() {
  // iOS: a notification can be tapped while a document covers the whole app.
  yield* call(closeDocuments);
  // If the home screen has a pop-up open, it stays open over the list. `goToTab` would close it.
  const isAsked = Boolean(yield* select(getActiveOverlayName));
  if (isAsked) yield* call(returnToTab, findTab(moduleName));
  else yield* call(goToTab, moduleName);
}

function goToDetails({ payload: { componentId, url } }: ReturnType<typeof actions.deepLinkToNotificationDetailsSaga>) {
  const { id } = deepLinkParse(url).query;
  if (typeof id === "string" && id) navigate(componentId, detailsScreen, "", { id });
}

export function* deepLinkSaga() {
  yield* latest(actions.DEEPLINK_TO_LIST, goToList);
  yield* takeLatest(actions.deepLinkToNotificationDetailsSaga, goToDetails);
}
