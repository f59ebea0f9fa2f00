/*
 * Lists the health and wellness services in a single section. Most entries start from
 * `describedService` and add a group and their place on the home screen; the shared flows and the
 * mind-health partners follow at the end.
 */
import { type ServiceId, serviceLabel } from "../services";
import { describedService } from "./describedService";
import { featureGroups } from "./featureGroups";
import { partnerPageLink } from "./partners/partnerServices";
import { sharedFlows } from "./sharedFlows";
import { hubFeatures } from "./vimo-e-hub";

const onHomeScreen = { groupIds: ["root"] };
/**
 * Returns an object to spread, so its link replaces one that `describedService` may have set.
 */
const partner = (moduleName: string) => ({ deepLink: partnerPageLink(moduleName) });
/**
 * Opens the list of mind-health partners, titled like the icon that leads there.
 */
const hub = { host: "vimo-e-hub", pathname: "list", query: { label: serviceLabel("mindhealth") } };
const withDot = { ...onHomeScreen, enableNewFeatureDot: true };

export function partnersSettings(origin: string) {
  const { medical, wellness } = featureGroups;
  // `more` comes last and can replace anything before it, even the group. The group is `medical`
  // unless a fourth argument says otherwise.
  const feature = (id: ServiceId, iconKey: string, more: object, featureGroup: object = medical) => ({
    ...describedService(origin, id, iconKey),
    featureGroup,
    ...more,
  });
  // An empty `groupIds` keeps a service in the list but out of the "root" group.
  const features = [
    feature("seeadoctor", "policyservice/find-a-doctor", withDot),
    feature("secondopinion", "healthservice/critical-illness-treatment-and-rehab-services", { groupIds: [] }),
    feature("mindhealth", "healthservice/mind-health", { ...onHomeScreen, deepLink: hub }, wellness),
    feature("healthcheck", "healthservice/wellness-offers", withDot, wellness),
    feature("nursehotline", "healthservice/jov-nurse-hotline", { ...onHomeScreen, alias: "nurse-hotline" }),
    feature("maternitycare", "healthservice/maternity-care", {
      ...onHomeScreen,
      ...partner("vimo-ps-fertility-solution"),
    }),
    {
      id: "mywellness",
      label: { en: "My Wellness", zh: "我的健康" },
      iconKey: "policyservice/manage-fund",
      featureGroup: wellness,
      groupIds: [],
      deepLink: { host: "aktivo-onboarding", pathname: "/my-wellness" },
    },
    {
      id: "mychallenge",
      label: { en: "Challenges", zh: "健康挑戰" },
      iconKey: "policyservice/enrol-event",
      featureGroup: wellness,
      groupIds: [],
      deepLink: { host: "aktivo-onboarding", pathname: "/my-challenge" },
    },
    ...sharedFlows(origin),
    ...hubFeatures,
  ];
  return { sections: [{ numberOfIcons: 4, features }] };
}
