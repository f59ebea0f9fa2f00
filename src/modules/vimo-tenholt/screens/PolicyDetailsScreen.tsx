import { useSelector } from "react-redux";
import { getLanguage } from "@/framework/system/getLanguage";
import { t } from "@/framework/texts";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { formatDate } from "@/src/shared/policies/formatDate";
import { openPolicyService } from "@/src/shared/policies/openPolicyService";
import { PolicyDetails, type PolicyService } from "@/src/shared/policies/PolicyDetails";
import {
  getFeatures,
  getIsDetailLoading,
  getPolicyDetail,
  getPolicyDetailOwner,
  getTenholtDeepLink,
} from "@/src/shared/policies/tenholt/selectors";
import type { PolicyDetail, PolicyEntry } from "@/src/shared/policies/tenholt/types";
import { type PolicyReply, usePolicyResponse } from "@/src/shared/policies/usePolicyResponse";
import { useProfileReminder } from "@/src/shared/policies/useProfileReminder";
import { fetchPolicyDetailRequest } from "../actions/policyDetailActions";
import { filterFeatureByAccess, serviceLink } from "../policyDetails";

const details: PolicyReply<PolicyEntry, PolicyDetail> = {
  request: fetchPolicyDetailRequest,
  getReply: getPolicyDetail,
  getEntry: getPolicyDetailOwner,
  getIsLoading: getIsDetailLoading,
};

interface Props {
  componentId: string;
  /** The screen shows the first policy. Undefined if a link opens the screen by its name. */
  data?: readonly PolicyEntry[];
}

export function PolicyDetailsScreen({ componentId, data: [policy] = [] }: Props) {
  const { reply: detail, isLoading, ask } = usePolicyResponse(details, componentId, policy);
  const language = useSelector(getLanguage);
  const features = useSelector(getFeatures);
  const deepLink = useSelector(getTenholtDeepLink);
  useProfileReminder(detail.features);

  const transferScreen = ({ id, label }: PolicyService) => {
    const name = id.toLowerCase();
    const screenPath = `vimo-tenholt/policy-details/${name}`;
    openPolicyService(serviceLink(deepLink, name, policy), { product: "TENHOLT Plus", label, screenPath });
  };
  return (
    <PolicyDetails
      servicesTitle={t("UI_VIMO_TENHOLT_POLICY_HEADING")}
      services={filterFeatureByAccess(features, detail.features, language)}
      onPressService={transferScreen}
      title={t("UI_TENHOLT_HOME_TITLE")}
      facts={[
        [t("UI_VIMO_TENHOLT_POLICY_DETAILS_NUMBER"), detail.policyNumber || policy?.policyNumber],
        [
          t("UI_TENHOLT_POLICY_DETAILS_PAYMENT_MODE"),
          resolveMultiLangStringByLang(detail.paymentMode?.paymentMode, language),
        ],
        [t("UI_VIMO_TENHOLT_POLICY_DETAILS_START_DATE"), formatDate(detail.partyRoleStartDate)],
        [t("UI_VIMO_TENHOLT_POLICY_DETAILS_ANNIVERSARY_DATE"), formatDate(detail.policyExpirationDate)],
        [t("UI_VIMO_TENHOLT_POLICY_DETAILS_EFFECTIVE_DATE"), formatDate(detail.policyEffectiveDate)],
      ]}
      insuredTitle={t("UI_TENHOLT_POLICY_DETAILS_INSURED")}
      insured={(detail.customers ?? []).map(({ englishName = "" }) => englishName)}
      isLoading={isLoading}
      onReload={policy && !isLoading && !detail.policyNumber ? ask : undefined}
    />
  );
}
