// When a screen appears, finds its name and the name of the previous screen for analytics.
import { all, call, put, select, takeEvery } from "typed-redux-saga";
import { FIREBASE_ANALYTICS_SCREEN, GOOGLE_ANALYTICS } from "@/framework/actionTypes";
import { getLanguage } from "@/framework/system/getLanguage";
import type { reportScreenView } from "@/framework/system/stateActions";
import { cleanReportText } from "@/src/shared/analytics/cleanReport";
import { getScreenNameAsync } from "@/src/shared/analytics/screenNames";
import {
  getAppId,
  getPolicyNumberPattern,
  getPreviousScreen,
  getScreenNameMapping,
} from "@/src/shared/analytics/selectors";
import { guardedForDebug } from "@/src/utils/guardedForDebug";
import { logger } from "../log";

function* screenName(path: string) {
  const mapping = yield* select(getScreenNameMapping);
  const name = yield* call(() => getScreenNameAsync(path, "APP", mapping));
  return name.replace("${language}", yield* select(getLanguage));
}

function* registerAnalytics({ payload }: ReturnType<typeof reportScreenView>) {
  if (!(yield* select(getAppId))) return;
  const pattern = yield* select(getPolicyNumberPattern);
  // The path of a web page contains "/mob" if the page was made for the app.
  const cleaned = (path = "") => cleanReportText(path.replace("/mob", ""), pattern);
  const currScreenPath = cleaned(payload.screen);
  const previousPath = cleaned((yield* select(getPreviousScreen)).screenId);
  // `previousPath` is the screen of the last press. If the customer is still or again there, there's nothing to report.
  if (!currScreenPath || currScreenPath === previousPath) return;

  const [currScreenName, prevScreenName] = yield* all([screenName(currScreenPath), screenName(previousPath)]);
  yield* put({ type: FIREBASE_ANALYTICS_SCREEN, payload: { currScreenName, prevScreenName, currScreenPath } });
}

export function* googleAnalyticsSaga() {
  yield* takeEvery(GOOGLE_ANALYTICS, guardedForDebug(logger, "Name the screen", registerAnalytics));
}
