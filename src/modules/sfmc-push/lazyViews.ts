import { lazyComponent } from "@/src/utils/lazyComponent";
import { SfmcSection } from "./components/SfmcSection";

export const sfmcSection = lazyComponent(() => SfmcSection, "SfmcSection");
