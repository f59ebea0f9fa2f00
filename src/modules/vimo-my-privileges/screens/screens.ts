// The screens of the feature, apart from its tab. Their code loads when they are first shown.
import { type ComponentType, createElement } from "react";
import { bindScreenInfo, type ScreenTitle } from "@/framework/navigation/screenInfo";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { getLeadFormConfig, type LeadForm } from "@/src/shared/offers/selectors";
import { SuccessWebViewScreen } from "@/src/shared/webPages/container/SuccessWebView";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { definition } from "../definition";
import { LeadFormScreen } from "../leads/LeadFormScreen";
import { MeetOurConsultantSuccessView } from "../leads/MeetOurConsultantSuccessView";
import { MyPrivilegesOfferDetailsContainer } from "../offers/MyPrivilegesOfferDetailsContainer";
import { DiseasePreventionPopup } from "./DiseasePreventionPopup";
import { MyPrivilegesDetailsContainer } from "./MyPrivilegesDetailsContainer";
import * as names from "./names";

const screen = <Props extends object>(name: string, title: ScreenTitle, load: () => ComponentType<Props>) =>
  bindScreenInfo(definition.moduleName, name)(lazyComponent(load), title);

const formTitle = (form: LeadForm) => (state: RootState) =>
  getLeadFormConfig(state, form).title?.[getLanguage(state)] ?? "";

/** Binds a page that both forms share to one of them. */
const ofForm = <Props extends { form: LeadForm }>(Page: ComponentType<Props>, form: LeadForm) =>
  function FormPage(props: Omit<Props, "form">) {
    return createElement(Page, { ...props, form } as Props);
  };
const leadForm = (name: string, form: LeadForm) => screen(name, formTitle(form), () => ofForm(LeadFormScreen, form));
const thanks = (name: string, form: LeadForm) =>
  screen(name, formTitle(form), () => ofForm(MeetOurConsultantSuccessView, form));

export const privilegesScreens = [
  screen(names.DETAILS_SCREEN_NAME, "UI_MY_PRIVILEGES", () => MyPrivilegesDetailsContainer),
  screen(names.POPUP_SCREEN_NAME, null, () => DiseasePreventionPopup),
  screen(names.OFFER_SCREEN_NAME, "UI_MY_PRIVILEGES", () => MyPrivilegesOfferDetailsContainer),
  screen(names.OFFER_WEB_VIEW_NAME, null, () => SuccessWebViewScreen),
  leadForm(names.LEAD_GENERATION_SCREEN_NAME, "leadGeneration"),
  thanks(names.LEAD_GENERATION_SUCCESS_CONTAINER_SCREEN_NAME, "leadGeneration"),
  leadForm(names.CONSULTANT_SCREEN_NAME, "meetOurConsultant"),
  thanks(names.MEET_OUR_CONSULTANT_SUCCESS_SCREEN_NAME, "meetOurConsultant"),
];
