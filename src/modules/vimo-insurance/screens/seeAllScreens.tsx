import type { ComponentProps } from "react";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { definition } from "../definition";
import { SeeAll } from "./SeeAll";
import "@/src/shared/services/homeTexts";

const Page = lazyComponent(() => SeeAll);

function bind(name: string, defaultTab?: string) {
  const screen = (props: ComponentProps<typeof Page>) => <Page {...props} defaultTab={defaultTab} />;
  return bindScreenInfo(definition.moduleName, name)(screen, "UI_MY_SERVICES_TITLE");
}

export const seeAllScreen = bind("seeAll");

/**
 * Variants of `seeAllScreen`: each shows another group first. The server sets their addresses in `screensDeepLink`,
 * under names such as "seeAll?tab=claim-and-pay".
 */
const groupScreens = ["policy-management", "claim-and-pay", "medical-support", "zestra-wellness-service"].map((group) =>
  bind(`seeAll?tab=${group}`, group),
);

export const seeAllScreens = [seeAllScreen, ...groupScreens];
