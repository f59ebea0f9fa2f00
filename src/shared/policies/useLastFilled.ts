import { useRef } from "react";
import type { Policy } from "./policyLists";

/** What is shown stays while the next list is on its way, and when it never comes. */
export function useLastFilled(policies: readonly Policy[] | undefined): readonly Policy[] | undefined {
  const last = useRef(policies);
  if (policies?.length) last.current = policies;
  return last.current;
}
