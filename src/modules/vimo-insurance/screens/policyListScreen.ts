import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";
import { policiesTitle } from "../listTitles";

const PolicyList = lateComponent(
  () => (require("@/src/shared/policies/PolicyList") as typeof import("@/src/shared/policies/PolicyList")).PolicyList,
);

export const policyListScreen = bindScreenInfo(definition.moduleName, "policyList")(PolicyList, policiesTitle);
