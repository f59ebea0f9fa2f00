import { useEffect, useLayoutEffect, useMemo, useRef } from "react";
import type { OnRef } from "@/framework/registries/ComponentRegistry";
import { getSectionState, type PolicySectionRef } from "./getSectionState";
import type { Policy } from "./policyTypes";
import type { SectionOptions } from "./sectionOptions";

interface List {
  onRef?: OnRef;
  didUpdate?(): void;
}

/** Registers the section with the list that shows it, and calls `didUpdate` whenever its results change. */
export function useSectionRef(
  row: SectionOptions,
  policies: readonly Policy[] | undefined,
  hasFailed: boolean,
  { onRef, didUpdate }: List,
): void {
  const answers = useMemo(() => getSectionState(row, policies, hasFailed), [row, policies, hasFailed]);
  const latest = useRef(answers);
  latest.current = answers;

  // A layout effect, so that all sections are registered before the first one reports. Otherwise, the list would take
  // the first result for the result of all.
  useLayoutEffect(() => {
    const section: PolicySectionRef = {
      hasPolicy: () => latest.current.hasPolicy,
      hasInsuredPolicy: () => latest.current.hasInsuredPolicy,
      isNoPolicyFound: () => latest.current.isNoPolicyFound,
      hasFetchPolicyError: () => latest.current.hasFetchPolicyError,
      getLogSummary: () => latest.current.logSummary,
    };
    onRef?.(section);
    return () => onRef?.();
  }, [onRef]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when `answers` change, which the list then reads
  useEffect(() => didUpdate?.(), [answers, didUpdate]);
}
