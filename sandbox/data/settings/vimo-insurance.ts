import { type ServiceId, serviceLabel } from "../services";
import { describedService } from "./describedService";

export function insuranceSettings(origin: string) {
  const described = (id: ServiceId, iconKey: string) => describedService(origin, id, iconKey);
  return {
    numberOfIcons: 4,
    screensDeepLink: { policyList: "vimo-home/mypolicy", seeAll: "vimo-home/seeall" },
    features: [
      // Without a link of its own, a service opens the list of policies.
      { id: "mypolicy", label: serviceLabel("mypolicy"), iconKey: "policyservice/my-policy" },
      { ...described("claimsubmit", "policyservice/make-a-claim"), enableNewFeatureDot: true },
      // Has a button of its own beside the customer's name.
      { ...described("mycards", "policyservice/ehealth-card"), isHiddenFromHomeInsuranceFeaturesList: true },
      described("viewleaflet", "policyservice/download-docuement"),
      { ...described("policyrenewal", "policyservice/renew-policy"), enableNewFeatureDot: true },
      described("myagents", "policyservice/my-agent"),
      described("webinar", "policyservice/enrol-event"),
    ],
  };
}
