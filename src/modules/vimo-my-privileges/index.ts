import { registerCustomOverlayWithRedux } from "@/framework/navigation/navigationService";
import {
  actionRegistry,
  deepLinkActionRegistry,
  homePagePopUpRegistry,
  reducerRegistry,
  sagaRegistry,
  screenRegistry,
  settingComponentRegistry,
} from "@/framework/registries";
import { getMyPrivilegesOverlayRedDotMaxCount, getMyPrivilegesRedDotMaxCount } from "@/src/shared/offers/selectors";
import { customerScreen, tabScreen } from "@/src/utils/tabScreen";
import * as link from "./actions/deepLinkActions";
import { configReducer, definition, OFFER_OVERLAY_ID } from "./definition";
import { myPrivilegesOfferOverlay, myPrivilegesOfferTestSection } from "./lazyViews";
import { offerOverlaySaga } from "./overlay/offerOverlaySaga";
import { meetOurConsultantReducer } from "./reducers/meetOurConsultantReducer";
import { myPrivilegesReducer } from "./reducers/myPrivilegesReducer";
import { deeplinkSaga } from "./sagas/deeplinkSaga";
import { meetOurConsultantSaga } from "./sagas/meetOurConsultantSaga";
import { myPrivilegesSaga } from "./sagas/myPrivilegesSaga";
import { popupSaga } from "./sagas/popupSaga";
import { myPrivilegesScreen } from "./screens/myPrivilegesScreen";
import { privilegesScreens } from "./screens/screens";
import "@/src/shared/offers/texts";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

const handlers = {
  "": link.deepLinkToListPageAction,
  "/direct": link.deepLinkToListPageAction,
  "/offers-tab": link.deepLinkToListPageAction,
  "/privileges-tab": link.deepLinkToListPageAction,
  "/events-tab": link.deepLinkToListPageAction,
  "/details-view": link.deepLinkToDetailsPageAction,
  "/make-call": link.deepLinkToMakeCall,
  "/generic-support": link.deepLinkToGenericSupport,
  "/my-agents": link.deepLinkToMyAgents,
  "/meet-our-consultant": link.deepLinkToMeetOurConsultant,
  "/meet-our-consultant/success": link.deepLinkToMeetOurConsultantSuccess,
  "/lead-generation": link.deepLinkToLeadGeneration,
  "/lead-generation/success": link.deepLinkToLeadGenerationSuccess,
  "/offer-details": link.deepLinkToOfferDetailsPageAction,
  "/my-privileges-offer-detail-web-view": link.deepLinkToMyPrivilegesOfferDetailWebView,
  "/showOptionPopups": link.deepLinkToShowOptionPopup,
};

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "meetOurConsultant", meetOurConsultantReducer);
  reducerRegistry.register(moduleName, "privileges", myPrivilegesReducer);
  sagaRegistry.register(moduleName, "myPrivilegesSaga", myPrivilegesSaga);
  sagaRegistry.register(moduleName, "deeplinkSaga", deeplinkSaga);
  sagaRegistry.register(moduleName, "meetOurConsultantSaga", meetOurConsultantSaga);
  sagaRegistry.register(moduleName, "overlaySaga", offerOverlaySaga);
  sagaRegistry.register(moduleName, "popupSaga", popupSaga);
  screenRegistry.register(tabScreen(myPrivilegesScreen));
  for (const page of privilegesScreens) screenRegistry.register(customerScreen(page));
  registerCustomOverlayWithRedux(OFFER_OVERLAY_ID, myPrivilegesOfferOverlay);
  homePagePopUpRegistry.register(OFFER_OVERLAY_ID, 50);
  settingComponentRegistry.register(moduleName, myPrivilegesOfferTestSection, 600);
  for (const [path, handler] of Object.entries(handlers)) {
    deepLinkActionRegistry.register(null, moduleName + path, handler);
  }
  actionRegistry.registerForOthers({ getMyPrivilegesRedDotMaxCount, getMyPrivilegesOverlayRedDotMaxCount });
}
