import { lazyComponent } from "@/src/utils/lazyComponent";
import { LapsedPolicyHeader, PolicyHeader } from "./headings";
import { IndividualHealthPolicySection, LapsedIndividualHealthPolicySection } from "./individualHealth";

export const policyHeader = lazyComponent(() => PolicyHeader, "PolicyHeader");
export const lapsedPolicyHeader = lazyComponent(() => LapsedPolicyHeader, "LapsedPolicyHeader");
export const individualHealthPolicySection = lazyComponent(
  () => IndividualHealthPolicySection,
  "IndividualHealthPolicySection",
);
export const lapsedIndividualHealthPolicySection = lazyComponent(
  () => LapsedIndividualHealthPolicySection,
  "LapsedIndividualHealthPolicySection",
);
