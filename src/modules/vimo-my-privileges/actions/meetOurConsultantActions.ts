// Actions of the two forms in which customers ask for a call. Each form has the same four actions, under its own names.
import { createAction } from "@reduxjs/toolkit";

const PATH = "app/vimo-my-privileges/actions/meetOurConsultantActions";

/** A customer's request to be called. */
export interface Lead {
  name?: string;
  email?: string;
  countryCode?: string;
  mobile?: string;
  preferredContactTime?: string;
  /** Identifies the lead, in analytics as well. */
  transactionId?: string;
}

export const SUBMIT_MEET_OUR_CONSULTANT_FORM_STARTED = `${PATH}/SUBMIT_MEET_OUR_CONSULTANT_FORM_STARTED`;
export const SUBMIT_MEET_OUR_CONSULTANT_FORM_SUCCESS = `${PATH}/SUBMIT_MEET_OUR_CONSULTANT_FORM_SUCCESS`;
export const SUBMIT_MEET_OUR_CONSULTANT_FORM_FAILURE = `${PATH}/SUBMIT_MEET_OUR_CONSULTANT_FORM_FAILURE`;

export const SUBMIT_MEET_OUR_CONSULTANT_FORM_LEAD_GENERATION_STARTED = `${PATH}/SUBMIT_MEET_OUR_CONSULTANT_FORM_LEAD_GENERATION_STARTED`;
export const SUBMIT_MEET_OUR_CONSULTANT_FORM_LEAD_GENERATION_SUCCESS = `${PATH}/SUBMIT_MEET_OUR_CONSULTANT_FORM_LEAD_GENERATION_SUCCESS`;
export const SUBMIT_MEET_OUR_CONSULTANT_FORM_LEAD_GENERATION_FAILURE = `${PATH}/SUBMIT_MEET_OUR_CONSULTANT_FORM_LEAD_GENERATION_FAILURE`;

export const submitMeetOurConsultantForm = createAction<Lead>(`${PATH}/SUBMIT_MEET_OUR_CONSULTANT_FORM`);
export const submitMeetOurConsultantFormLeadGeneration = createAction<Lead>(
  `${PATH}/SUBMIT_MEET_OUR_CONSULTANT_FORM_LEAD_GENERATION`,
);
