// Selectors for the privileges feature's settings and state. Those for the content of partners' pages are in
// privilegesSelectors.ts.
import { emptyList, emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import type { OfferBanner, OfferDetails } from "./privilegesTypes";
import type { LeadFormConfig, MyPrivilegesConfig, OfferOverlay, ReferralEnrollmentEntry, TabState } from "./types";

const config = (state: RootState): MyPrivilegesConfig => state["vimo-my-privileges"]?.config ?? emptyRecord;
const privileges = (state: RootState) => state["vimo-my-privileges"]?.privileges;

export const getMyPrivilegesRedDotMaxCount = (state: RootState): number =>
  config(state).ui?.bottomTab?.redDotMaxCount ?? 1;
export const getMyPrivilegesOverlayRedDotMaxCount = (state: RootState): number =>
  config(state).overlay?.redDotMaxCount ?? 1;
export const getOverlay = (state: RootState): OfferOverlay => config(state).overlay ?? emptyRecord;
export const getSections = (state: RootState) => config(state).privileges?.sections ?? emptyList;
export const getGoGreenSurveyDebugInSetting = (state: RootState) => config(state).goGreenSurveyDebugInSetting ?? false;
export const getVorneApiUrl = (state: RootState) => config(state).vorneApiUrl;

/** The list that the tab shows. */
export const getTabState = (state: RootState): TabState | "" => privileges(state)?.tabState ?? "";
/** Returns true while the partner's `detailsPageInfo` is loading. */
export const getIsDetailsPageInfoLoading = (state: RootState, moduleName: string): boolean =>
  privileges(state)?.awaitedPageInfo.includes(moduleName) ?? false;
export const getVimoHomeRevampAppeared = (state: RootState) => privileges(state)?.vimoHomeRevampAppeared ?? false;

// ---- offers ----

const offers = (state: RootState): readonly OfferDetails[] => config(state).offers?.offerDetails ?? emptyList;

/** Returns the path of the offer's settings. An offer's page uses it in place of a module name. */
export const getMyPrivilegesOfferModuleName = (state: RootState, featureId: string): string =>
  `vimo-my-privileges.offers.offerDetails[${offers(state).findIndex((offer) => offer.featureId === featureId)}]`;
export const getMyPrivilegesOfferDetails = (state: RootState, featureId: string): OfferDetails | undefined =>
  offers(state).find((offer) => offer.featureId === featureId);
export const getMyPrivilegesOfferBanner = (state: RootState, featureId: string): OfferBanner | undefined =>
  config(state).offers?.offerBanner?.find((banner) => banner.featureId === featureId);

/** Returns true if the customer has sent this campaign's form. */
export function getSubmittedFormState(state: RootState, formKey: string): boolean {
  const forms = privileges(state)?.SubmittedForm ?? emptyRecord;
  return Object.hasOwn(forms, formKey) && Boolean((forms as Record<string, unknown>)[formKey]);
}
export const getIsSportsPaOfferFormSubmitted = (state: RootState) => getSubmittedFormState(state, "sportsPaOfferForm");
export const getIsGoGreenSurveySubmitted = (state: RootState) => getSubmittedFormState(state, "goGreenSurvey");

export function getMyPrivilegesReferralEnrollmentState(state: RootState, featureId: string): ReferralEnrollmentEntry {
  const entries = privileges(state)?.referralEnrollmentState ?? emptyRecord;
  return (Object.hasOwn(entries, featureId) && entries[featureId]) || emptyRecord;
}
export const getReferralEnrollmentLoading = (state: RootState, featureId: string): boolean =>
  getMyPrivilegesReferralEnrollmentState(state, featureId).loading ?? false;

/** Returns the entity code of the policy that the customer had chosen before they opened the partner's page. */
export const getSelectedPolicyEntityCode = (state: RootState, moduleName: string): string | undefined =>
  (state as unknown as Record<string, { ps?: { entityCode?: string } } | undefined>)[moduleName]?.ps?.entityCode;

// ---- lead forms ----

export type LeadForm = "leadGeneration" | "meetOurConsultant";

export const getLeadFormConfig = (state: RootState, form: LeadForm): LeadFormConfig =>
  config(state)[form] ?? emptyRecord;
/** Both forms share this flag. */
export const getIsSubmittingMeetOurConsultantForm = (state: RootState): boolean =>
  state["vimo-my-privileges"]?.meetOurConsultant?.isSubmitting ?? false;
