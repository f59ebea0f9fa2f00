import { useSelector } from "react-redux";
import { ehubCardViewRegistry } from "@/framework/registries";
import type { RootState } from "@/framework/state";
import { isPartnerOffered, OfferEnded } from "@/src/shared/offers/OfferEnded";

interface Props {
  /** The partner whose page this is. Undefined if a link opens the screen directly, by its name. */
  ehubDetailsId?: string;
}

export function EHubDetailsContainer({ ehubDetailsId = "" }: Props) {
  const isOffered = useSelector((state: RootState) => isPartnerOffered(state, ehubDetailsId));
  const page = isOffered && ehubCardViewRegistry.renderDetailsView(ehubDetailsId);
  return page || <OfferEnded />;
}
