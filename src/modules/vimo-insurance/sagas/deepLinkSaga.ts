import { call, select } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { navigate } from "@/framework/navigation/navigationService";
import type { ScreenComponent } from "@/framework/navigation/screenInfo";
import type { FollowedLink } from "@/framework/withLink";
import * as actions from "@/src/shared/services/actions/deepLinkActions";
import { linkHandler } from "@/src/utils/createLinkActions";
import { latest } from "@/src/utils/guarded";
import { leafletsTitle, policiesTitle } from "../listTitles";
import { leafletListScreen } from "../screens/leafletListScreen";
import { policyListScreen } from "../screens/policyListScreen";
import { seeAllScreen } from "../screens/seeAllScreens";

/**
 * Returns a handler for links that open the list of policies for one service, such as "mypolicy". The list's title is
 * the link's label, or the service's name.
 */
const openList = (screen: ScreenComponent, defaultId: string, titleOf: typeof policiesTitle) =>
  linkHandler(actions.policyListLink, function* ({ componentId, url }: FollowedLink) {
    const { query } = deepLinkParse(url);
    const [id, linkLabel, extra] = [query.id, query.label, query.extra].map((value) => [value].flat()[0]);
    const featureId = id || defaultId;
    const label = yield* select(titleOf, featureId, linkLabel);
    navigate(componentId, screen, label, { featureId, services: query.services, label, extra });
  });

const openSeeAll = linkHandler(actions.seeAllLink, function* ({ componentId }) {
  yield* call(navigate, componentId, seeAllScreen);
});

export function* deepLinkSaga() {
  const openPolicyList = openList(policyListScreen, "mypolicy", policiesTitle);
  const openLeafletList = openList(leafletListScreen, "viewleaflet", leafletsTitle);
  yield* latest(actions.deepLinkToPolicyList, openPolicyList);
  yield* latest(actions.deepLinkToViewLeaflet, openLeafletList);
  yield* latest(actions.deepLinkToSeeAll, openSeeAll);
}
