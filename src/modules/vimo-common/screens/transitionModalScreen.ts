import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { definition } from "../definition";
import { TransitionModal } from "./TransitionModal";

const TRANSITION_MODAL_COMPONENT_ID = "transitionModal";

/** Asks for the customer's consent before a link opens. */
export const transitionModalScreen = bindScreenInfo(definition.moduleName, TRANSITION_MODAL_COMPONENT_ID)(
  lazyComponent(() => TransitionModal),
  null,
);
