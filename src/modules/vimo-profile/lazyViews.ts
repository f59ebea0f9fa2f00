import { lazyComponent } from "@/src/utils/lazyComponent";
import { AboutUsSection } from "./components/AboutUsSection";
import {
  EbContactSection,
  GiContactSection,
  IndividualPolicyContactSection,
  TenholtContactSection,
} from "./components/contactSections";
import { UserPrefSection } from "./components/UserPrefSection";

export const userPrefSection = lazyComponent(() => UserPrefSection, "UserPrefSection");
export const aboutUsSection = lazyComponent(() => AboutUsSection, "AboutUsSection");

export const ebContactSection = lazyComponent(() => EbContactSection, "EbContactSection");
export const individualPolicyContactSection = lazyComponent(
  () => IndividualPolicyContactSection,
  "IndividualPolicyContactSection",
);
export const tenholtContactSection = lazyComponent(() => TenholtContactSection, "TenholtContactSection");
export const giContactSection = lazyComponent(() => GiContactSection, "GiContactSection");
