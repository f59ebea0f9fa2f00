import { lateComponent } from "@/src/utils/lateComponent";
import { VimoHomeTestSection } from "./components/VimoHomeTestSection";
import { TutorialOverlay } from "./popups/TutorialOverlay";

export const tutorialOverlay = lateComponent(() => TutorialOverlay);
export const vimoHomeTestSection = lateComponent(() => VimoHomeTestSection, "VimoHomeTestSection");
