import { lazyComponent } from "@/src/utils/lazyComponent";
import { PolicySection } from "./cards";

export const policySection = lazyComponent(() => PolicySection, "PolicySection");
