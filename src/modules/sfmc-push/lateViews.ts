import { lateComponent } from "@/src/utils/lateComponent";
import { SfmcSection } from "./components/SfmcSection";

export const sfmcSection = lateComponent(() => SfmcSection, "SfmcSection");
