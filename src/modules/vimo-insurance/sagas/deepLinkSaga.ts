import { put, select, takeLatest } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { navigate } from "@/framework/navigation/navigationService";
import type { ScreenComponent } from "@/framework/navigation/screenInfo";
import { plainFailure } from "@/net/plainFailure";
import * as actions from "@/src/shared/services/actions/deepLinkActions";
import { whilePresent } from "@/src/utils/guarded";
import { leafletsTitle, policiesTitle } from "../listTitles";
import { leafletListScreen } from "../screens/leafletListScreen";
import { policyListScreen } from "../screens/policyListScreen";
import { seeAllScreen } from "../screens/seeAllScreens";

type Request = ReturnType<typeof actions.deepLinkToPolicyList>;

/** Shows one feature's policies under the feature's name, or under the link's own title. */
const openList = (screen: ScreenComponent, defaultId: string, titleOf: typeof policiesTitle) =>
  function* ({ payload }: Request) {
    try {
      const { query } = deepLinkParse(payload.url);
      const [id, linkLabel, extra] = [query.id, query.label, query.extra].map((value) => [value].flat()[0]);
      const featureId = id || defaultId;
      const label = yield* select(titleOf, featureId, linkLabel);
      navigate(payload.componentId, screen, label, { featureId, services: query.services, label, extra });
      yield* put(actions.deepLinkToPolicyListSuccess());
    } catch (error) {
      yield* put(actions.deepLinkToPolicyListFailure(plainFailure(error)));
    }
  };

function* openSeeAll({ payload }: ReturnType<typeof actions.deepLinkToSeeAll>) {
  try {
    navigate(payload.componentId, seeAllScreen);
    yield* put(actions.deepLinkToSeeAllSuccess());
  } catch (error) {
    yield* put(actions.deepLinkToSeeAllFailure(plainFailure(error)));
  }
}

export function* deepLinkSaga() {
  const openPolicyList = openList(policyListScreen, "mypolicy", policiesTitle);
  const openLeafletList = openList(leafletListScreen, "viewleaflet", leafletsTitle);
  yield* takeLatest(actions.deepLinkToPolicyList, whilePresent(openPolicyList));
  yield* takeLatest(actions.deepLinkToViewLeaflet, whilePresent(openLeafletList));
  yield* takeLatest(actions.deepLinkToSeeAll, whilePresent(openSeeAll));
}
