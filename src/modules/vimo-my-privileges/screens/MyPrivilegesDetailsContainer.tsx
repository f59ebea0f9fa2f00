import { useDispatch } from "react-redux";
import { PAGE_PARTIAL_LOADED } from "@/framework/actionTypes";
import { useScreenEvents } from "@/framework/navigation/useScreenEvents";
import { myPrivilegesRegistry } from "@/framework/registries";
import { useUncovered } from "../useUncovered";

interface Props {
  componentId: string;
  /** Whose page it is. Nothing when an address leads here by the screen's name. */
  moduleName?: string;
}

export function MyPrivilegesDetailsContainer({ componentId, moduleName }: Props) {
  const dispatch = useDispatch();
  useScreenEvents(componentId, { componentDidAppear: () => dispatch({ type: PAGE_PARTIAL_LOADED }) });
  useUncovered(componentId);
  return myPrivilegesRegistry.renderDetailsView(moduleName);
}
