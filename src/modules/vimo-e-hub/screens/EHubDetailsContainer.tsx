import { useSelector } from "react-redux";
import { ehubCardViewRegistry } from "@/framework/registries";
import type { RootState } from "@/framework/state";
import { isPartnerOffered, OfferEnded } from "@/src/shared/offers/OfferEnded";

interface Props {
  /** Whose page it is. Nothing when an address leads here by the screen's name. */
  ehubDetailsId?: string;
}

export function EHubDetailsContainer({ ehubDetailsId = "" }: Props) {
  const isOffered = useSelector((state: RootState) => isPartnerOffered(state, ehubDetailsId));
  const page = isOffered && ehubCardViewRegistry.renderDetailsView(ehubDetailsId);
  return page || <OfferEnded />;
}
