import { useDispatch } from "react-redux";
import { PAGE_LOADED } from "@/framework/actionTypes";
import { useScreenEvents } from "@/framework/navigation/useScreenEvents";
import { ehubCardViewRegistry } from "@/framework/registries";
import { useUncovered } from "@/src/modules/vimo-my-privileges/useUncovered";

interface Props {
  componentId: string;
  /** Whose page it is. Nothing when an address leads here by the screen's name. */
  ehubDetailsId?: string;
}

/** A partner's page. Who comes back from the partner finds it as he left it. */
export function EHubDetailsContainer({ componentId, ehubDetailsId }: Props) {
  const dispatch = useDispatch();
  useScreenEvents(componentId, { componentDidAppear: () => dispatch({ type: PAGE_LOADED }) });
  useUncovered(componentId);
  return ehubDetailsId ? ehubCardViewRegistry.renderDetailsView(ehubDetailsId) : null;
}
