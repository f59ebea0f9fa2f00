// Leads to the inbox, and to one of its messages.
import { call, select, takeLatest } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { dismissAllModals, navigate } from "@/framework/navigation/navigationService";
import { actionRegistry, screenRegistry } from "@/framework/registries";
import type { RootState } from "@/framework/state";
import { getComponentId, getTabIndexByModule } from "@/framework/system/navigationSelectors";
import { t } from "@/framework/texts";
import { getActiveOverlayName } from "@/src/modules/vimo-home-revamp/selectors";
import { goToTab } from "@/src/utils/goToTab";
import { whilePresent } from "@/src/utils/guarded";
import * as actions from "../actions/deepLinkActions";
import { definition } from "../definition";

const { moduleName } = definition;

const screen = (name: string) => screenRegistry.getScreenByModuleScreen(moduleName, name)?.component;
const getSelectedTab = (state: RootState) => actionRegistry.getActionByName("getSelectedTabIndex")?.(state);

function* goToList({ payload }: actions.ListAction) {
  // Who taps a notification leaves the page that he has open. The home screen's pop-ups wait for their answers.
  if (!payload && !(yield* select(getActiveOverlayName))) yield* call(dismissAllModals);
  const isElsewhere = (yield* select(getSelectedTab)) !== (yield* select(getTabIndexByModule, moduleName));
  if (isElsewhere) yield* call(goToTab, moduleName, payload?.componentId ?? (yield* select(getComponentId)));
  else if (payload?.componentId) navigate(payload.componentId, screen("home"), "");
}

function goToDetails({ payload: { componentId, url } }: actions.DetailsAction) {
  const { id } = deepLinkParse(url).query;
  if (typeof id === "string" && id) navigate(componentId, screen("details"), t("UI_NOTIFICATIONS"), { id });
}

export function* deepLinkSaga() {
  yield* takeLatest(actions.DEEPLINK_TO_LIST, whilePresent(goToList));
  yield* takeLatest(actions.deepLinkToNotificationDetailsSaga, goToDetails);
}
