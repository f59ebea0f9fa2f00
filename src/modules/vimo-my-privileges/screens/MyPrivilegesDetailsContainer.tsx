import { useDispatch, useSelector } from "react-redux";
import { useScreenEvents } from "@/framework/navigation/useScreenEvents";
import { myPrivilegesRegistry } from "@/framework/registries";
import type { RootState } from "@/framework/state";
import { fetchDetailsPageInfo } from "@/src/shared/offers/actions/myPrivilegesActions";
import { isPartnerOffered, OfferEnded } from "@/src/shared/offers/OfferEnded";

interface Props {
  componentId: string;
  /** The partner's module. Undefined if a link has opened the screen by its name. */
  moduleName?: string;
}

export function MyPrivilegesDetailsContainer({ componentId, moduleName = "" }: Props) {
  const dispatch = useDispatch();
  const isOffered = useSelector((state: RootState) => isPartnerOffered(state, moduleName));
  // The customer may just have bought something on the page that covered this one.
  useScreenEvents(componentId, { componentDidAppear: () => dispatch(fetchDetailsPageInfo(moduleName)) });
  const page = isOffered && myPrivilegesRegistry.renderDetailsView(moduleName);
  return page || <OfferEnded />;
}
