import { useRef } from "react";
import type { Policy } from "./policyTypes";

/** Returns the last list that wasn't empty. So its cards stay while the next list loads, and if that fails. */
export function useLastNonEmpty(policies: readonly Policy[] | undefined): readonly Policy[] | undefined {
  const last = useRef(policies);
  if (policies?.length) last.current = policies;
  return last.current;
}
