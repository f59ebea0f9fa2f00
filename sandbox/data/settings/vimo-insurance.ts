/*
 * Builds the insurance section of the home screen: its service icons, the help lines and the texts
 * about owners and riders. The small helpers inside the function supply an icon's id, label and
 * key, and each entry then adds its group, its dot or a link of its own. `policyLink` gives the
 * base link for features, and the wellness plans carry the same link themselves.
 */
import { phones } from "../phones";
import { type ServiceId, serviceLabel } from "../services";
import { describedService } from "./describedService";
import { featureGroups } from "./featureGroups";
import { policyLink } from "./policyLink";

export function insuranceSettings(origin: string) {
  // Each feature below names one of these groups. The health cards take `elsewhere`, as they
  // aren't shown among the icons.
  const { policies, claims, wellness, elsewhere } = featureGroups;
  // Passes `origin` on, so that an entry needs only its id and icon. Used for "myagents", whose
  // entry adds nothing but a group.
  const described = (id: ServiceId, iconKey: string) => describedService(origin, id, iconKey);
  /** Returns a service that opens the list of its policies. */
  const listed = (id: ServiceId, iconKey: string) => ({ id, label: serviceLabel(id), iconKey });
  // Serves both as the icon's label and as the label in the link's query, so the two can't differ.
  const addPolicy = { en: "Add a Policy", zh: "新增保單" };
  /** Opens a list with only the policies that include the wellness programme. */
  const wellnessPlans = { id: "wellnessplans", label: { en: "Wellness Plans", zh: "身心健康計劃" } };
  // In an entry, keys written after the spread win over those from the helper. The query of
  // "wellnessplans" repeats the feature's id and label beside the filter `services: "zestra"`. The
  // numbers and labels of the help line share the keys LHK, LMA and GHK: a new key needs an entry
  // in both.
  return {
    numberOfIcons: 4,
    apiUrl: `${origin}/api/policies`,
    screensDeepLink: {
      policyList: "vimo-home/mypolicy",
      seeAll: "vimo-home/seeall",
      viewLeaflet: "vimo-home/viewleaflet",
    },
    features: [
      { ...listed("mypolicy", "policyservice/my-policy"), featureGroup: policies },
      { ...listed("claimsubmit", "policyservice/make-a-claim"), featureGroup: claims, enableNewFeatureDot: true },
      // Hidden among the home screen's icons, since the health cards have a button beside the customer's name.
      {
        ...listed("mycards", "policyservice/ehealth-card"),
        featureGroup: elsewhere,
        isHiddenFromHomeInsuranceFeaturesList: true,
      },
      {
        id: "addpolicy",
        label: addPolicy,
        iconKey: "policyservice/find-my-policy",
        featureGroup: policies,
        deepLink: { host: "find-my-policy", query: { label: addPolicy } },
      },
      {
        ...listed("viewleaflet", "policyservice/download-docuement"),
        featureGroup: policies,
        deepLink: { host: "vimo-home", pathname: "viewleaflet" },
      },
      { ...listed("policyrenewal", "policyservice/renew-policy"), featureGroup: claims, enableNewFeatureDot: true },
      { ...described("myagents", "policyservice/my-agent"), featureGroup: policies },
      {
        ...listed("webinar", "policyservice/enrol-event"),
        featureGroup: wellness,
        deepLink: { host: "vimo-webinar", pathname: "landing" },
        enableMuleNewFeatureDot: true,
      },
      {
        ...wellnessPlans,
        iconKey: "policyservice/benefit-coverage",
        featureGroup: wellness,
        deepLink: {
          host: "vimo-home",
          pathname: "mypolicy",
          query: { ...wellnessPlans, services: "zestra" },
        },
        policyDeepLink: policyLink(origin),
      },
    ],
    helpLine: {
      helpLineNumber: {
        LHK: phones.service.withCode,
        LMA: phones.macau.withCode,
        GHK: phones.homeAndCar.withCode,
      },
      helpLineLabel: {
        LHK: { en: "Life and health insurance", zh: "人壽及醫療保險" },
        LMA: { en: "Life insurance in Macau", zh: "澳門人壽保險" },
        GHK: { en: "Home, car and travel insurance", zh: "家居、汽車及旅遊保險" },
      },
    },
    errorSupportDeeplink: { host: "system", pathname: "supportScreen" },
    ownershipType: {
      owner: { label: { en: "As policy owner", zh: "您是保單持有人" } },
      insured: { label: { en: "As insured", zh: "您是受保人" } },
    },
    featureDeepLinkBase: policyLink(origin),
    rider: { label: { en: "Riders", zh: "附加契約" }, icon: "images/icon_shield_2.png" },
  };
}
