import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";

const { moduleName } = definition;

export const ehubContainer = bindScreenInfo(
  moduleName,
  "ehub-container",
)(lateComponent(() => (require("./EHubContainer") as typeof import("./EHubContainer")).EHubContainer));

export const ehubDetailsContainer = bindScreenInfo(
  moduleName,
  "ehub-details-container",
)(
  lateComponent(
    () => (require("./EHubDetailsContainer") as typeof import("./EHubDetailsContainer")).EHubDetailsContainer,
  ),
);
