import { useDispatch, useSelector } from "react-redux";
import { useScreenEvents } from "@/framework/navigation/useScreenEvents";
import { myPrivilegesRegistry } from "@/framework/registries";
import type { RootState } from "@/framework/state";
import { fetchDetailsPageInfo } from "@/src/shared/offers/actions/myPrivilegesActions";
import { isPartnerOffered, OfferEnded } from "@/src/shared/offers/OfferEnded";

interface Props {
  componentId: string;
  /** Whose page it is. Nothing when an address leads here by the screen's name. */
  moduleName?: string;
}

export function MyPrivilegesDetailsContainer({ componentId, moduleName = "" }: Props) {
  const dispatch = useDispatch();
  const isOffered = useSelector((state: RootState) => isPartnerOffered(state, moduleName));
  // He may just have bought something on the page above.
  useScreenEvents(componentId, { componentDidAppear: () => dispatch(fetchDetailsPageInfo(moduleName)) });
  const page = isOffered && myPrivilegesRegistry.renderDetailsView(moduleName);
  return page || <OfferEnded />;
}
