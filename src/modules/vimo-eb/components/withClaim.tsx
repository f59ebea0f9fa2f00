// Provides the components of a page with the claim that the page was opened for. An open page keeps its claim, even if
// the customer begins another one.
import { type ComponentType, createContext, useContext, useState } from "react";
import { useSelector } from "react-redux";
import type { RootState } from "@/framework/state";
import type { ClaimState } from "@/src/shared/policies/group/claimTypes";
import { getClaim } from "@/src/shared/policies/group/selectors";
import { NoClaimView } from "./NoClaimView";

const ClaimContext = createContext<ClaimState | undefined>(undefined);

/** Returns the claim of the page that contains the component. */
export function useClaim(): ClaimState {
  const claim = useContext(ClaimContext);
  if (!claim) throw new Error("useClaim only works inside withClaim");
  return claim;
}

/**
 * Returns `value`, or the last defined one if it's undefined now. `getClaim` returns undefined once the claim was sent,
 * but its pages must not change while the outcome page covers them.
 */
function useLast<T>(value: T | undefined): T | undefined {
  const [last, setLast] = useState(value);
  if (value !== undefined && value !== last) setLast(value);
  return value ?? last;
}

interface Props {
  componentId: string;
  /** Undefined if a link has opened the page by its name. */
  claimId?: string;
}

export const withClaim = (Step: ComponentType<{ componentId: string }>) =>
  function ClaimStep({ componentId, claimId }: Props) {
    const claim = useLast(useSelector((state: RootState) => getClaim(state, claimId)));
    if (!claim) return <NoClaimView componentId={componentId} />;
    return (
      <ClaimContext value={claim}>
        <Step componentId={componentId} />
      </ClaimContext>
    );
  };
