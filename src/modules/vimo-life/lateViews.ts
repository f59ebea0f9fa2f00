import { lateComponent } from "@/src/utils/lateComponent";
import { LapsedPolicySection, PolicySection } from "./cards";

export const policySection = lateComponent(() => PolicySection, "PolicySection");
export const lapsedPolicySection = lateComponent(() => LapsedPolicySection, "LapsedPolicySection");
