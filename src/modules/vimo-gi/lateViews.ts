import { lateComponent } from "@/src/utils/lateComponent";
import { GiPolicySection, RenewalPolicySection } from "./cards";

export const giPolicySection = lateComponent(() => GiPolicySection, "GiPolicySection");
export const renewalPolicySection = lateComponent(() => RenewalPolicySection, "RenewalPolicySection");
