import { lateComponent } from "@/src/utils/lateComponent";
import { TrackerSection } from "./components/TrackerSection";
import { VhisTestSection } from "./components/VhisTestSection";

export const trackerSection = lateComponent(() => TrackerSection, "TrackerSection");
export const vhisTestSection = lateComponent(() => VhisTestSection, "VhisTestSection");
