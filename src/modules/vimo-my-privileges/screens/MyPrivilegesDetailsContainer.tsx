import { useDispatch } from "react-redux";
import { useScreenEvents } from "@/framework/navigation/useScreenEvents";
import { myPrivilegesRegistry } from "@/framework/registries";
import { fetchDetailsPageInfo } from "../actions/myPrivilegesActions";

interface Props {
  componentId: string;
  /** Whose page it is. Nothing when an address leads here by the screen's name. */
  moduleName?: string;
}

export function MyPrivilegesDetailsContainer({ componentId, moduleName = "" }: Props) {
  const dispatch = useDispatch();
  // He may just have bought something on the page above.
  useScreenEvents(componentId, { componentDidAppear: () => dispatch(fetchDetailsPageInfo(moduleName)) });
  return myPrivilegesRegistry.renderDetailsView(moduleName);
}
