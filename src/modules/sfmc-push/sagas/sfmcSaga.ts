// Opens the inbox and its messages, and marks messages as read.
import { call, select, takeLatest } from "typed-redux-saga";
import { getLanguage } from "@/framework/system/getLanguage";
import { deepLinkFormat, type LinkTemplate } from "@/net/deepLinkFormat";
import * as actions from "@/src/shared/notifications/actions/sfmcActions";
import { guarded, latest } from "@/src/utils/guarded";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { definition } from "../definition";
import { SFMC } from "../services/SFMC";
import { updateAppIconBadgeNumber } from "./inboxRefresh";

function* open(link: LinkTemplate) {
  yield* call(openIfPossible, deepLinkFormat(link, yield* select(getLanguage)));
}

function* goToList() {
  yield* open({ host: definition.moduleName, query: {} });
}

function* goToDetails({ payload }: ReturnType<typeof actions.goToDetailsScreen>) {
  yield* open({ host: `${definition.moduleName}/details`, query: { id: payload.messageId } });
}

function* markRead({ payload }: ReturnType<typeof actions.markMessageWithIdRead>) {
  yield* call(SFMC.markMessageWithIdRead, payload.messageId);
  yield* updateAppIconBadgeNumber();
}

export function* sfmcSaga() {
  yield* takeLatest(actions.goToListScreen, guarded(goToList));
  yield* takeLatest(actions.goToDetailsScreen, guarded(goToDetails));
  yield* latest(actions.markMessageWithIdRead, markRead);
}
