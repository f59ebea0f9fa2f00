import { createSelector } from "@reduxjs/toolkit";
import { emptyList, emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import type { CustomerPolicy } from "@/framework/system/types";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { ConsentDocument, PolicyConsent } from "@/src/shared/customer/consents";
import {
  getCustomerInsuredJovGoalPolicies,
  getCustomerIsCache,
  getIsCustomerStateReady,
} from "@/src/shared/customer/selectors";
import { isLapsedPolicy } from "@/src/shared/policies/isLapsedPolicy";
import { getFeaturePolicies, getPolicyMapping } from "@/src/shared/policies/selectors";
import type {
  BonusAlert,
  Leaflet,
  MultiPolicyTncConfig,
  MultiplePoliciesTexts,
  MultiTncConfig,
  VhisConfig,
  VhisDisclaimerState,
} from "./types";

// ---- settings ----

const config = (state: RootState): VhisConfig => state["vimo-vhis"]?.config ?? emptyRecord;

export const getLeafletUrlObj = (state: RootState): Readonly<Record<string, Leaflet>> =>
  config(state).leafletUrl ?? emptyRecord;
export const getCustKey = (state: RootState): string => config(state).disclaimer?.custKey ?? "";
export const getVhisDisclaimerVersion = (state: RootState): string => config(state).disclaimer?.version ?? "";
export const getSetCustomerStateUrl = (state: RootState): string => config(state).disclaimer?.setCustomerStateUrl ?? "";
export const getBonusApiUrl = (state: RootState): string => config(state).bonusApiUrl ?? "";
export const getBonusAlert = (state: RootState): BonusAlert | "" =>
  config(state).bonusErrorAlert?.[getLanguage(state)] ?? "";
export const getTrackerListDeepLink = (state: RootState) =>
  config(state).deeplink?.["tracker-list-deeplink"] ?? emptyRecord;
export const getMultiPolicyTnc = (state: RootState): MultiPolicyTncConfig =>
  config(state).multiPolicyTnc ?? emptyRecord;
export const getMultiPolicyTncDeepLink = (state: RootState): string | LinkTemplate =>
  config(state).deeplink?.["multi-policy-tnc-deeplink"] ?? "";
export const getMultiTnc = (state: RootState): MultiTncConfig => config(state).multiTnc ?? emptyRecord;
export const getMultiplePolicies = (state: RootState): MultiplePoliciesTexts =>
  config(state).multiplePolicies ?? emptyRecord;
export const getDisableJovGoalFeature = (state: RootState): boolean | string =>
  config(state).disableJovGoalFeature ?? "";

type IntroText = Exclude<keyof NonNullable<VhisConfig["campaignIntro"]>, "questionButton">;

const introText =
  (key: IntroText) =>
  (state: RootState): string =>
    config(state).campaignIntro?.[key]?.[getLanguage(state)] ?? "";

export const getTitle = introText("offerTitle");
export const getTrellanProName = introText("trellanProName");
export const getMessageLight = introText("messageLight");
export const getMessageBold = introText("messageBold");
export const getButtonGetStart = introText("buttonGetStart");
export const getButtonRNR = introText("buttonRNR");
export const getQuestionButton = (state: RootState) => config(state).campaignIntro?.questionButton ?? emptyRecord;
export const getStep = (state: RootState): string => config(state).campaignIntroData?.step ?? "";
export const getBonusDay = (state: RootState): string => config(state).campaignIntroData?.bonusDay ?? "";

// ---- consents ----

const slice = (state: RootState): Partial<VhisDisclaimerState> => state["vimo-vhis"]?.vhisDisclaimer ?? emptyRecord;

export const getDisclaimerState = (state: RootState): ConsentDocument => slice(state).disclaimer ?? emptyRecord;
/** True once the first read of the consents has ended, even if it failed. */
export const getIsDisclaimerRead = (state: RootState): boolean => slice(state).disclaimer !== undefined;
export const getIsStoringConsent = (state: RootState): boolean => slice(state).isStoringConsent ?? false;
export const isGetDisclaimerSuccess = (state: RootState): boolean => !getDisclaimerState(state).error;
/** False if the last read has failed. True before the first one. */
export const getIsGetJovGoalPoliciesSuccess = (state: RootState): boolean => !slice(state).fetchPoliciesError;
export const getJovGoalPolicies = (state: RootState): readonly PolicyConsent[] =>
  slice(state).jovGoalPolicies ?? emptyList;
export const getIsLoadingVhis = (state: RootState): boolean => slice(state).loadingVhis ?? false;
export const getIsReadyForPopUp = (state: RootState): boolean => slice(state).isReadyForPopUp ?? false;
/** Also true while the list of policies is missing. */
export const getIsAllPoliciesLapsed = (state: RootState): boolean =>
  getFeaturePolicies(getPolicyMapping(state), "mypolicy").policies.every(({ policy = {}, ...own }) =>
    isLapsedPolicy({ ...own, ...policy }),
  );
/** True if the customer's configuration couldn't be loaded again. Then their policies are missing, too. */
export const getPostLoginError = (state: RootState): boolean => state["vimo-login"]?.user?.postLoginError ?? false;

// ---- policies that can join ----

/** False right after the PIN: the customer's record is a saved copy then, without their policies. */
export const getAreCustomerPoliciesKnown = (state: RootState): boolean =>
  getIsCustomerStateReady(state) && !getCustomerIsCache(state);

/** For a policy with both plans, only the Corvel terms count. */
function isStillToJoin(policy: CustomerPolicy, consent: PolicyConsent | undefined): boolean {
  if (policy.isCorvelPolicyFlag === "Y") return !consent?.isAcceptedCorvelTnc;
  if (policy.isTrellanProPolicyFlag !== "Y") return false;
  return !(consent?.isAcceptedJovGoalTnc && consent.isAcceptedTivaraTnc);
}

export const getPoliciesForJoinJovGoal = createSelector(
  [getCustomerInsuredJovGoalPolicies, (state: RootState) => getDisclaimerState(state).policies],
  (policies, consents): readonly CustomerPolicy[] => {
    if (!Array.isArray(consents)) return policies;
    const byNumber = new Map((consents as readonly PolicyConsent[]).map((entry) => [entry.policyNumber, entry]));
    return policies.filter((policy) => isStillToJoin(policy, byNumber.get(policy.policyNumber)));
  },
);

const getPolicyForJoinJovGoal = (state: RootState): CustomerPolicy | undefined => getPoliciesForJoinJovGoal(state)[0];

export function getCanJoinJovGoal(state: RootState): boolean {
  const { policies, isAcceptedAktivoTnc, isJoinedJovGoal, isAcceptedDisclaimer } = getDisclaimerState(state);
  if (!isGetDisclaimerSuccess(state) || getCustomerInsuredJovGoalPolicies(state).length === 0) return false;
  if (policies !== undefined && !Array.isArray(policies)) return false;
  if (isAcceptedAktivoTnc && !getPolicyForJoinJovGoal(state)) return false;
  return !(isJoinedJovGoal && isAcceptedDisclaimer && isAcceptedAktivoTnc);
}
