import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { PolicyList } from "@/src/shared/policies/PolicyList";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";
import { policiesTitle } from "../listTitles";

export const policyListScreen = bindScreenInfo(definition.moduleName, "policyList")(
  lateComponent(() => PolicyList),
  policiesTitle,
);
