import { lateComponent } from "@/src/utils/lateComponent";
import { AboutUsSection } from "./components/AboutUsSection";
import {
  EbContactSection,
  GiContactSection,
  IndividualPolicyContactSection,
  TenholtContactSection,
} from "./components/contactSections";
import { UserPrefSection } from "./components/UserPrefSection";

export const userPrefSection = lateComponent(() => UserPrefSection, "UserPrefSection");
export const aboutUsSection = lateComponent(() => AboutUsSection, "AboutUsSection");

export const ebContactSection = lateComponent(() => EbContactSection, "EbContactSection");
export const individualPolicyContactSection = lateComponent(
  () => IndividualPolicyContactSection,
  "IndividualPolicyContactSection",
);
export const tenholtContactSection = lateComponent(() => TenholtContactSection, "TenholtContactSection");
export const giContactSection = lateComponent(() => GiContactSection, "GiContactSection");
