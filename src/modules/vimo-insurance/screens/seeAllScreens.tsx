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
 * The same screen, with another group in front. Each has its own address in `screensDeepLink`, under its name, which
 * includes the query.
 */
const groupScreens = ["policy-management", "claim-and-pay", "medical-support", "zestra-wellness-service"].map((group) =>
  bind(`seeAll?tab=${group}`, group),
);

export const seeAllScreens = [seeAllScreen, ...groupScreens];
