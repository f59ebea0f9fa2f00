import { lateComponent } from "@/src/utils/lateComponent";
import { LapsedPolicyHeader, PolicyHeader } from "./headings";
import { IndividualHealthPolicySection, LapsedIndividualHealthPolicySection } from "./individualHealth";

export const policyHeader = lateComponent(() => PolicyHeader, "PolicyHeader");
export const lapsedPolicyHeader = lateComponent(() => LapsedPolicyHeader, "LapsedPolicyHeader");
export const individualHealthPolicySection = lateComponent(
  () => IndividualHealthPolicySection,
  "IndividualHealthPolicySection",
);
export const lapsedIndividualHealthPolicySection = lateComponent(
  () => LapsedIndividualHealthPolicySection,
  "LapsedIndividualHealthPolicySection",
);
