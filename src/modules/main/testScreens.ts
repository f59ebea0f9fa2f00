// For tests: empty screens.
import { bindScreenInfo } from "@/framework/navigation/screenInfo";

const Nothing = () => null;

export const screen = (moduleName: string, name: string) => bindScreenInfo(moduleName, name)(Nothing);
