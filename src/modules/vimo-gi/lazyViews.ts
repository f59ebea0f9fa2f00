import { lazyComponent } from "@/src/utils/lazyComponent";
import { GiPolicySection, RenewalPolicySection } from "./cards";

export const giPolicySection = lazyComponent(() => GiPolicySection, "GiPolicySection");
export const renewalPolicySection = lazyComponent(() => RenewalPolicySection, "RenewalPolicySection");
