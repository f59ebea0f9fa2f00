import type { PolicySectionRef } from "./sectionAnswers";

interface ListState {
  hasPolicy: boolean;
  /** No section has any, or knows whether it has. */
  noPolicyFound: boolean;
  /** Some of them couldn't find out. */
  hasFailed: boolean;
  /** Every section has answered. */
  isComplete: boolean;
}

export const initialListState: ListState = {
  hasPolicy: false,
  noPolicyFound: false,
  hasFailed: false,
  isComplete: false,
};

/** What the sections know together. Policies that were found once stay: later answers put no message in their place. */
export function askSections(sections: readonly PolicySectionRef[], before: ListState): ListState {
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
