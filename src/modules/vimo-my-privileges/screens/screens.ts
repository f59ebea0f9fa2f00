// Pages that open above the tab. Each is evaluated when it first shows.
import type { ComponentType } from "react";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";
import * as names from "./names";

const screen = <Props extends object>(name: string, load: () => ComponentType<Props>) =>
  bindScreenInfo(definition.moduleName, name)(lateComponent(load));

export const pages = [
  screen(
    names.DETAILS_SCREEN_NAME,
    () =>
      (require("./MyPrivilegesDetailsContainer") as typeof import("./MyPrivilegesDetailsContainer"))
        .MyPrivilegesDetailsContainer,
  ),
  screen(
    names.POPUP_SCREEN_NAME,
    () => (require("./DiseasePreventionPopup") as typeof import("./DiseasePreventionPopup")).DiseasePreventionPopup,
  ),
];
