import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { PolicyList } from "@/src/shared/policies/PolicyList";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { definition } from "../definition";
import { policiesTitle } from "../listTitles";

export const policyListScreen = bindScreenInfo(definition.moduleName, "policyList")(
  lazyComponent(() => PolicyList),
  policiesTitle,
);
