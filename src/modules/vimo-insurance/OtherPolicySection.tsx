/*
 * Shows a policy list section with the options of `otherPolicies`, passing on its props.
 */
import { PolicyListSection, type SectionProps } from "@/src/shared/policies/PolicyListSection";
import { otherPolicies } from "./otherPolicies";

export const OtherPolicySection = (props: SectionProps) => <PolicyListSection {...props} row={otherPolicies} />;
