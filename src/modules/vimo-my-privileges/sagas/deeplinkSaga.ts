import { call, put, select } from "typed-redux-saga";
import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { navigate } from "@/framework/navigation/navigationService";
import { actionRegistry, screenRegistry } from "@/framework/registries";
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { isUntrusted } from "@/net/linkOrigins";
import { serializeError } from "@/net/serializeError";
import { openUrl } from "@/platform/links/links";
import { frontScreenId, isInModal } from "@/platform/navigation/navigation";
import { getCustomerFeatures } from "@/src/shared/customer/selectors";
import { setTabState } from "@/src/shared/offers/actions/myPrivilegesActions";
import {
  getLeadFormConfig,
  getMyPrivilegesOfferBanner,
  getMyPrivilegesOfferDetails,
  getTabState,
  type LeadForm,
} from "@/src/shared/offers/selectors";
import { showWebView } from "@/src/shared/webPages/showWebView";
import { commonOptions, fillPageAddress, webViewProps } from "@/src/shared/webPages/webViewProps";
import { goToTab } from "@/src/utils/goToTab";
import { latest } from "@/src/utils/guarded";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { readLinkTexts } from "@/src/utils/overlayLinks";
import * as links from "../actions/deepLinkActions";
import { triggerDiseasePreventionPopup } from "../actions/popupActions";
import { definition } from "../definition";
import { getContentSections, getTitle } from "../privilegesSelectors";
import { getPrivilegesSource } from "../privilegesSource";
import * as screens from "../screens/names";

const { moduleName: MODULE } = definition;

function push(componentId: string, name: string, props: object, title = ""): void {
  const screen = screenRegistry.getScreenByModuleScreen(MODULE, name)?.component;
  navigate(componentId, screen, title, props);
}

function* showList({ payload }: ReturnType<typeof links.deepLinkToListPageAction>) {
  yield* put(setTabState({ tabState: payload.tabState || (yield* select(getTabState)) }));
  yield* call(goToTab, MODULE);
}

function* showDetails({ payload: { componentId, url } }: links.LinkRequest) {
  const { moduleName = "" } = readLinkTexts(url, ["moduleName"]);
  const title = getTitle(getPrivilegesSource(yield* select(), moduleName));
  push(componentId, screens.DETAILS_SCREEN_NAME, { moduleName, gaFeatureId: moduleName }, title);
}

function* makeCall({ payload: { url } }: links.LinkRequest) {
  const { contactNumber } = readLinkTexts(url, ["contactNumber"]);
  if (contactNumber) yield* call(openUrl, `tel:${contactNumber.replaceAll(" ", "")}`);
}

function* showSupport() {
  const contactCentre = actionRegistry.getActionByName("getContactCenterDeepLinkAliasUrl")?.(yield* select());
  if (contactCentre) openIfPossible(contactCentre, "app");
}

function* showAgents() {
  if (!(yield* select(getCustomerFeatures)).includes("myagents")) return yield* showSupport();
  const list = { host: "vimo-home", pathname: "mypolicy", query: { id: "myagents" } };
  openIfPossible(deepLinkFormat(list), "app");
}

/** Does nothing if the configuration has no address for the form's leads. */
const showLeadPage = (form: LeadForm, screen: string, keys: readonly string[]) =>
  function* ({ payload: { componentId, url } }: links.LinkRequest) {
    const { submissionUrl } = getLeadFormConfig(yield* select(), form);
    if (submissionUrl) push(componentId, screen, readLinkTexts(url, keys));
  };

/** Opens the page that thanks the customer by the name in the link. Ignores untrusted links: the name may be wrong. */
const showThanks = (form: LeadForm, screen: string) =>
  function* (request: links.LinkRequest) {
    if (!isUntrusted(request.payload.origin))
      yield* showLeadPage(form, screen, ["name", "preferredContactTime"])(request);
  };

function* showOffer({ payload: { componentId, url } }: links.LinkRequest) {
  const { featureId = "" } = readLinkTexts(url, ["featureId"]);
  const state = yield* select();
  const banner = getMyPrivilegesOfferBanner(state, featureId);
  const titles = banner ? banner.title : getMyPrivilegesOfferDetails(state, featureId)?.privileges?.navTitle;
  const props = { featureId, postfixScreenInfo: featureId };
  push(componentId, screens.OFFER_SCREEN_NAME, props, titles?.[getLanguage(state)]);
}

/** Returns the analytics event for the press that has opened the campaign's page. */
function campaignPress(state: RootState, featureId: string) {
  const offer = getMyPrivilegesOfferDetails(state, featureId)?.privileges;
  if (!offer) throw new Error(`There is no offer "${featureId}"`);
  const { title, ctaBtnText } = offer;
  const language = getLanguage(state);
  return {
    event: "serviceButtonClicked",
    eventCategory: "Services CTA",
    eventAction: `${title?.[language] ?? ""} - ${featureId} - ${ctaBtnText?.[language] ?? ""}`,
    eventLabel: `${MODULE}/${screens.OFFER_SCREEN_NAME}/${featureId}`,
  };
}

function* showCampaign({ payload: { componentId, url, origin } }: links.LinkRequest) {
  try {
    const state = store.getState();
    const { featureId = "" } = readLinkTexts(url, ["featureId"]);
    const props = webViewProps(deepLinkParse(url).query, commonOptions);
    yield* put({ type: GOOGLE_ANALYTICS_EVENTS, payload: campaignPress(state, featureId) });
    const webViewUrl = fillPageAddress(props.webViewUrl, state);
    const screen = screenRegistry.getScreenByModuleScreen(MODULE, screens.OFFER_WEB_VIEW_NAME)?.component;
    yield* call(showWebView, componentId, screen, { ...props, webViewUrl }, origin);
    yield* put({ type: links.DEEPLINK_TO_MY_PRIVILEGES_OFFER_DETAIL_WEB_VIEW_SUCCESS });
  } catch (error) {
    const payload = serializeError(error);
    yield* put({ type: links.DEEPLINK_TO_MY_PRIVILEGES_OFFER_DETAIL_WEB_VIEW_FAILURE, payload });
  }
}

/** Opens a pop-up, which closes all modals. Ignores untrusted links while the customer is busy with a modal. */
function* showOptionPopup({ payload: { url, origin } }: links.LinkRequest) {
  if (isUntrusted(origin) && isInModal(frontScreenId())) return;
  const {
    moduleName = "",
    sectionId = "",
    optionId = "",
  } = readLinkTexts(url, ["moduleName", "sectionId", "optionId"]);
  const sections = getContentSections(getPrivilegesSource(yield* select(), moduleName));
  const popups = sections.find(({ id }) => id === sectionId)?.dropdownSection?.optionPopups;
  const popup = popups?.find((each) => each.optionId === optionId);
  if (popup) yield* put(triggerDiseasePreventionPopup(popup));
}

export function* deeplinkSaga() {
  yield* latest(links.deepLinkToListPageAction, showList);
  yield* latest(links.deepLinkToDetailsPageAction, showDetails);
  yield* latest(links.deepLinkToOfferDetailsPageAction, showOffer);
  yield* latest(links.deepLinkToMakeCall, makeCall);
  yield* latest(links.deepLinkToGenericSupport, showSupport);
  yield* latest(links.deepLinkToMyAgents, showAgents);
  yield* latest(links.deepLinkToMyPrivilegesOfferDetailWebView, showCampaign);
  yield* latest(links.deepLinkToShowOptionPopup, showOptionPopup);

  yield* latest(
    links.deepLinkToMeetOurConsultant,
    showLeadPage("meetOurConsultant", screens.CONSULTANT_SCREEN_NAME, []),
  );
  yield* latest(
    links.deepLinkToMeetOurConsultantSuccess,
    showThanks("meetOurConsultant", screens.MEET_OUR_CONSULTANT_SUCCESS_SCREEN_NAME),
  );
  yield* latest(
    links.deepLinkToLeadGeneration,
    showLeadPage("leadGeneration", screens.LEAD_GENERATION_SCREEN_NAME, ["leadSource"]),
  );
  yield* latest(
    links.deepLinkToLeadGenerationSuccess,
    showThanks("leadGeneration", screens.LEAD_GENERATION_SUCCESS_CONTAINER_SCREEN_NAME),
  );
}
