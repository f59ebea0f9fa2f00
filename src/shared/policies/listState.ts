import type { PolicySectionRef } from "./getSectionState";

interface ListState {
  hasPolicy: boolean;
  /** No section has policies. Some sections may have failed. */
  noPolicyFound: boolean;
  /** Some sections couldn't load their policies. */
  hasFailed: boolean;
  /** Every section has reported a result. */
  isComplete: boolean;
}

export const initialListState: ListState = {
  hasPolicy: false,
  noPolicyFound: false,
  hasFailed: false,
  isComplete: false,
};

/** Combines the results of all sections. Once there are policies, later results can't replace them with a message. */
export function combineSectionStates(sections: readonly PolicySectionRef[], before: ListState): ListState {
  if (before.hasPolicy && before.isComplete) return before;
  const hasPolicy = sections.some((section) => section.hasPolicy());
  const hasAnswered = (section: PolicySectionRef) => section.isNoPolicyFound() || section.hasFetchPolicyError();
  return {
    hasPolicy: hasPolicy || before.hasPolicy,
    noPolicyFound: sections.every(hasAnswered),
    hasFailed: sections.some((section) => section.hasFetchPolicyError()),
    isComplete: before.isComplete || sections.every((section) => hasAnswered(section) || section.hasPolicy()),
  };
}
