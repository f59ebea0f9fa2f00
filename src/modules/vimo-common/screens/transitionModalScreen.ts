import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";
import { TransitionModal } from "./TransitionModal";

const TRANSITION_MODAL_COMPONENT_ID = "transitionModal";

/** Asks for the customer's consent before a link leads him on. */
export const transitionModalScreen = bindScreenInfo(definition.moduleName, TRANSITION_MODAL_COMPONENT_ID)(
  lateComponent(() => TransitionModal),
  null,
);
