import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "./definition";

export const MULTI_POLICY_TNC_SCREEN_NAME = "multiPolicyTncModal";

const bind = (name: string) => bindScreenInfo(definition.moduleName, name, undefined, { hideBottomTabs: true });

export const multiPolicyTncScreen = bind(MULTI_POLICY_TNC_SCREEN_NAME)(
  lateComponent(
    () =>
      (require("./screens/MultiPolicyTncModal") as typeof import("./screens/MultiPolicyTncModal")).MultiPolicyTncModal,
  ),
);
