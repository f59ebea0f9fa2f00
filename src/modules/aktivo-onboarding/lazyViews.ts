import { lazyComponent } from "@/src/utils/lazyComponent";
import { TrackerSection } from "./components/TrackerSection";
import { VhisTestSection } from "./components/VhisTestSection";

export const trackerSection = lazyComponent(() => TrackerSection, "TrackerSection");
export const vhisTestSection = lazyComponent(() => VhisTestSection, "VhisTestSection");
