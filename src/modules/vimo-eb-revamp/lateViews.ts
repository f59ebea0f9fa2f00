import { lateComponent } from "@/src/utils/lateComponent";
import { PolicySection } from "./cards";

export const policySection = lateComponent(() => PolicySection, "PolicySection");
