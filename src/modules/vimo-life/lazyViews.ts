import { lazyComponent } from "@/src/utils/lazyComponent";
import { LapsedPolicySection, PolicySection } from "./cards";

export const policySection = lazyComponent(() => PolicySection, "PolicySection");
export const lapsedPolicySection = lazyComponent(() => LapsedPolicySection, "LapsedPolicySection");
