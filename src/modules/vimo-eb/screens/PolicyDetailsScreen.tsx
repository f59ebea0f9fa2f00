/*
 * Shows one policy of the employee-benefit line: its facts, its insured people, tiles for its
 * services and a closable tip. The details and the tip each go through `usePolicyResponse`, which
 * takes a record of a request and three selectors. Until the details arrive, the title and numbers
 * come from the policy that was passed in. The service ids in the details are matched with the
 * configured features to make the tiles, and a pressed tile becomes a link through `serviceLink`.
 * Without a policy, the page has no title, tip or reload.
 */
import { useState } from "react";
import { View } from "react-native";
import { useSelector } from "react-redux";
import { getLanguage } from "@/framework/system/getLanguage";
import { t } from "@/framework/texts";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { SlideStickyBanner } from "@/src/components/SlideStickyBanner";
import { formatDate } from "@/src/shared/policies/formatDate";
import { updateBannerStatus } from "@/src/shared/policies/group/bannerStatus";
import { fetchPolicyDetailBanner, type PolicyNumbers } from "@/src/shared/policies/group/policyBannerActions";
import * as selectors from "@/src/shared/policies/group/selectors";
import type { EbFeature, FloatingBanner, PolicyDetail, PolicyDetailRequest } from "@/src/shared/policies/group/types";
import { openPolicyService } from "@/src/shared/policies/openPolicyService";
import { PolicyDetails, type PolicyService } from "@/src/shared/policies/PolicyDetails";
import { policyTitle } from "@/src/shared/policies/policyTitle";
import type { Policy } from "@/src/shared/policies/policyTypes";
import { type PolicyReply, usePolicyResponse } from "@/src/shared/policies/usePolicyResponse";
import { useProfileReminder } from "@/src/shared/policies/useProfileReminder";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { fetchPolicyDetailRequest } from "../actions/policyDetailActions";
import { POLICY_DETAILS_BANNER } from "../banners/bannerPages";
import { serviceLink } from "../serviceLink";
import { useScrollDepthReport } from "./useScrollDepthReport";

interface Props {
  componentId: string;
  /** Only the first policy is shown. Undefined if a link has opened the screen by its name. */
  data?: readonly Policy[];
}

const SCREEN_PATH = "vimo-eb/policy-details";

/**
 * Tells `usePolicyResponse` how to request the details and where the state keeps the reply, the
 * policy it belongs to and the loading flag.
 */
const details: PolicyReply<PolicyDetailRequest, PolicyDetail> = {
  request: fetchPolicyDetailRequest,
  getReply: selectors.getPolicyDetail,
  getEntry: selectors.getPolicyDetailOwner,
  getIsLoading: selectors.getPolicyDetailIsLoading,
};

/** Returns the policy's services that the app knows, in the policy's order. */
const servicesOf = (
  offered: readonly string[] = [],
  features: readonly EbFeature[],
  language: string,
): PolicyService[] =>
  offered.flatMap((id) => {
    // An id without a configured feature gives an empty array, which `flatMap` drops. With
    // features `a` and `b`, the offered ids `b`, `x`, `a` become the tiles `b`, `a`.
    const feature = features.find((candidate) => candidate.id === id);
    return feature ? [{ id, label: resolveMultiLangStringByLang(feature.label, language) }] : [];
  });

const tips: PolicyReply<PolicyNumbers, FloatingBanner> = {
  request: fetchPolicyDetailBanner,
  getReply: selectors.getPolicyDetailsBanner,
  getEntry: selectors.getPolicyDetailsBannerOwner,
  // The tip has no loading state: the page shows nothing in its place until a text arrives.
  getIsLoading: () => false,
};

/** A banner with a tip for this policy. If the customer closes it, it stays hidden until they next enter the PIN. */
function Tip({ componentId, policy }: { componentId: string; policy: Policy }) {
  const language = useSelector(getLanguage);
  // Hides the tip at once in this mounted copy, without waiting for the stored status that `close`
  // also updates.
  const [isClosed, setClosed] = useState(false);
  // Numbers that the policy lacks become empty strings, so the request and the stored status use
  // the same values.
  const { policyNumber = "", certificateNumber = "", dependentNumber = "" } = policy;
  const { reply: banner } = usePolicyResponse(tips, componentId, { policyNumber, certificateNumber, dependentNumber });

  // This return must stay below the hooks, because React needs them to run in the same order on
  // each render.
  if (isClosed || !banner.text) return null;
  const close = () => {
    setClosed(true);
    // The order here is policy, dependent, certificate, unlike in the request above. `false` is
    // the new status of the banner.
    updateBannerStatus(policyNumber, dependentNumber, certificateNumber, false, POLICY_DETAILS_BANNER);
  };
  return (
    <View style={styles.tip}>
      <SlideStickyBanner {...banner} language={language} screenName="vimo-eb/policyDetails" onClose={close} />
    </View>
  );
}

export function PolicyDetailsScreen({ componentId, data: [policy] = [] }: Props) {
  // Only the payload of the action is used here. Without a policy the argument is undefined, and
  // `detail` must still be a record, because its fields are read below without a check.
  const {
    reply: detail,
    isLoading,
    ask,
  } = usePolicyResponse(details, componentId, policy && fetchPolicyDetailRequest(policy).payload);
  const language = useSelector(getLanguage);
  const features = useSelector(selectors.getFeatureList);
  const host = useSelector(selectors.getEbDeeplinkUrl);
  const onScroll = useScrollDepthReport(SCREEN_PATH);
  useProfileReminder(detail.features);

  // The link gets the policy that was passed in, not the fetched details. If there is none,
  // `serviceLink` fills the policy's fields with empty strings.
  const openService = ({ id, label }: PolicyService) =>
    openPolicyService(serviceLink(host, id, policy), { product: "EB", label, screenPath: SCREEN_PATH });
  // The facts use `||` because a missing number in the details can be an empty string, which `??`
  // would keep. Reloading is offered only when there is a policy, nothing is loading and the
  // details have no policy number, which is how a failed or empty reply shows here.
  return (
    <PolicyDetails
      servicesTitle={t("UI_VIMO_EB_POLICY_HEADING")}
      services={servicesOf(detail.features, features, language)}
      onPressService={openService}
      title={policy ? policyTitle(policy, language) : ""}
      facts={[
        [t("UI_VIMO_EB_POLICY_DETAILS_NUMBER"), detail.policyNumber || policy?.policyNumber],
        [t("UI_VIMO_EB_POLICY_DETAILS_CERTIFICATE_NUMBER"), detail.certificateNumber || policy?.certificateNumber],
        [t("UI_VIMMO_EB_POLICY_DETAILS_START_DATE"), formatDate(detail.partyRoleStartDate)],
      ]}
      insuredTitle={t("UI_EB_POLICY_DETAILS_INSURED")}
      insured={(detail.insured ?? []).map(({ englishName = "" }) => englishName)}
      isLoading={isLoading}
      onReload={policy && !isLoading && !detail.policyNumber ? ask : undefined}
      onScroll={onScroll}
      scrollEventThrottle={16}
      tip={policy && <Tip componentId={componentId} policy={policy} />}
    />
  );
}

/**
 * The height fits the tip with its button. The tip takes up space on the page: if it floated over the page, it would
 * cover the names of the insured.
 */
const styles = StyleSheet.create({ tip: { height: 104, marginTop: 8 } });
