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
import { withTimeout } from "@/framework/wrappers/withTimeout";
import {
  getCustomerEntityCodes,
  getCustomerFeatures,
  getCustomerLobs,
  getCustomerPolicies,
  getCustomerProfile,
  getCustomerZestraFlag,
  getDefaultRedDotMaxCount,
  getReadState,
  getReadStateIsLoaded,
  getReadTncDisclaimerIds,
} from "@/src/shared/customer/selectors";
import { homeOverlayBanner } from "@/src/shared/messages/homeBanner/lazyHomeOverlayBanner";
import {
  OVERLAY_BANNER_NAME,
  REQUEST_PERMISSIONS_MODAL_NAME,
  TUTORIAL_OVERLAY_NAME,
} from "@/src/shared/messages/journeyNames";
import { tabScreen } from "@/src/utils/tabScreen";
import { deepLinkToBottomSheet, deepLinkToVimoHome } from "./actions/deepLinkActions";
import { withConsumerLoginApiError } from "./components/withConsumerLoginApiError";
import { configReducer, definition } from "./definition";
import { tutorialOverlay, vimoHomeTestSection } from "./lazyViews";
import { customerReducer } from "./reducers/customerReducer";
import { homePageReducer } from "./reducers/homePageReducer";
import { muleCustStateReducer } from "./reducers/muleCustStateReducer";
import { readStateReducer } from "./reducers/readStateReducer";
import { tncDisclaimerReducer } from "./reducers/tncDisclaimerReducer";
import { customerSaga } from "./sagas/customerSaga";
import { deepLinkSaga } from "./sagas/deepLinkSaga";
import { homeMessagesSaga } from "./sagas/homeMessagesSaga";
import { homePopUpSaga } from "./sagas/homePopUpSaga";
import { muleCustStateSaga } from "./sagas/muleCustStateSaga";
import { readStateSaga } from "./sagas/readStateSaga";
import { tncDisclaimerStateSaga } from "./sagas/tncDisclaimerStateSaga";
import { apiErrorScreen } from "./screens/errorScreen";
import { homeScreen } from "./screens/homeScreen";
import { preloadDismissedReminders } from "./services/dismissedReminders";
import "@/src/shared/customer/texts";
import "@/src/shared/services/homeTexts";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

const reducers = {
  config: configReducer,
  features: readStateReducer,
  customer: customerReducer,
  tncDisclaimerState: tncDisclaimerReducer,
  muleCustState: muleCustStateReducer,
  banner: homePageReducer,
};

const sagas = {
  features: readStateSaga,
  customer: customerSaga,
  tncDisclaimerStateSaga,
  muleCustState: muleCustStateSaga,
  banner: homePopUpSaga,
  deepLink: deepLinkSaga,
  news: homeMessagesSaga,
};

const links = {
  "vimo-home": deepLinkToVimoHome,
  [`${moduleName}/offers-tab`]: deepLinkToBottomSheet,
  [`${moduleName}/events-tab`]: deepLinkToBottomSheet,
};

const operations = {
  getCustomerProfile,
  getCustomerLobs,
  getCustomerZestraFlag,
  getCustomerFeatures,
  getDefaultRedDotMaxCount,
  getReadState,
  getReadStateIsLoaded,
  getCustomerPolicies,
  getCustomerEntityCodes,
  getReadTncDisclaimerIds,
};

export function init(): void {
  for (const [name, reducer] of Object.entries(reducers)) reducerRegistry.register(moduleName, name, reducer);
  for (const [name, saga] of Object.entries(sagas)) sagaRegistry.register(moduleName, name, saga);
  actionRegistry.registerForOthers(operations);

  for (const [link, handler] of Object.entries(links)) deepLinkActionRegistry.register(null, link, handler);

  screenRegistry.register(tabScreen(withConsumerLoginApiError(homeScreen)));
  screenRegistry.register(withTimeout(apiErrorScreen));

  settingComponentRegistry.register(moduleName, vimoHomeTestSection, 700);

  registerCustomOverlayWithRedux(OVERLAY_BANNER_NAME, homeOverlayBanner);
  registerCustomOverlayWithRedux(TUTORIAL_OVERLAY_NAME, tutorialOverlay);
  homePagePopUpRegistry.register(OVERLAY_BANNER_NAME, 400);
  homePagePopUpRegistry.register(TUTORIAL_OVERLAY_NAME, 20);
  homePagePopUpRegistry.register(REQUEST_PERMISSIONS_MODAL_NAME, 3, true);

  preloadDismissedReminders();
}
