// The two forms in which customers ask a consultant to call them. They differ only in these values and in their
// settings.
import type { PayloadActionCreator } from "@reduxjs/toolkit";
import { type TextKey, t } from "@/framework/texts";
import type { LeadForm } from "@/src/shared/offers/selectors";
import * as actions from "../actions/meetOurConsultantActions";
import { CONSULTANT_SCREEN_NAME, LEAD_GENERATION_SCREEN_NAME } from "../screens/names";
import { getContactTimeKey } from "./leadValues";

interface Row {
  submit: PayloadActionCreator<actions.Lead>;
  started: string;
  success: string;
  failure: string;
  /** The campaign's name in requests to the insurer. */
  campaign: string;
  screenName: string;
  /** Returns the lead's name in analytics, without its id. `leadSource` is the page that opened the form. */
  label(leadSource: string): string;
  /** The text that thanks the customer. */
  thanks: TextKey;
}

export const leadForms: Readonly<Record<LeadForm, Row>> = {
  leadGeneration: {
    submit: actions.submitMeetOurConsultantFormLeadGeneration,
    started: actions.SUBMIT_MEET_OUR_CONSULTANT_FORM_LEAD_GENERATION_STARTED,
    success: actions.SUBMIT_MEET_OUR_CONSULTANT_FORM_LEAD_GENERATION_SUCCESS,
    failure: actions.SUBMIT_MEET_OUR_CONSULTANT_FORM_LEAD_GENERATION_FAILURE,
    campaign: "lumora",
    screenName: LEAD_GENERATION_SCREEN_NAME,
    label: (leadSource) => `lifelead_womensproduct-${leadSource}_`,
    thanks: "UI_LEAD_GENERATION_SUCCESS_MESSAGE",
  },
  meetOurConsultant: {
    submit: actions.submitMeetOurConsultantForm,
    started: actions.SUBMIT_MEET_OUR_CONSULTANT_FORM_STARTED,
    success: actions.SUBMIT_MEET_OUR_CONSULTANT_FORM_SUCCESS,
    failure: actions.SUBMIT_MEET_OUR_CONSULTANT_FORM_FAILURE,
    campaign: "zestra",
    screenName: CONSULTANT_SCREEN_NAME,
    label: () => "healthlead_zestra_",
    thanks: "UI_MEET_OUR_CONSULTANT_SUCCESS_MESSAGE",
  },
};

/** Returns a text that thanks the customer and says when we'll call them. */
export function getThanksText(form: LeadForm, { name = "", preferredContactTime = "" }: actions.Lead): string {
  const time = t(getContactTimeKey(preferredContactTime)).toLowerCase();
  return t(leadForms[form].thanks, { name, preferredContactTime: time });
}
