import { lazyComponent } from "@/src/utils/lazyComponent";
import { VimoHomeTestSection } from "./components/VimoHomeTestSection";
import { TutorialOverlay } from "./popups/TutorialOverlay";

export const tutorialOverlay = lazyComponent(() => TutorialOverlay);
export const vimoHomeTestSection = lazyComponent(() => VimoHomeTestSection, "VimoHomeTestSection");
