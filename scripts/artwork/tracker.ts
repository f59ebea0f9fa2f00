// The pictures of the activity tracker. A source of steps has a drawing of ours, and not its maker's mark.
import type { Picture } from "./draw";
import { servicePicture } from "./forms";
import { type Arrangement, type Scene, sceneWith, WHOLE } from "./scenes";

const icon = (name: string): Picture => ({ content: servicePicture(name), width: 84, height: 84 });

const scene = (arrangement: Arrangement, told: Omit<Scene, "light" | "isOther">): Picture => ({
  ...WHOLE,
  content: sceneWith(arrangement, { ...told, light: 0, isOther: true }),
});

/** By the keys that the settings name, without "images/" and the ending. */
export const trackerPictures = new Map<string, Picture>([
  ["appleHealth", icon("heart-pulse")],
  ["googleFit", icon("run")],
  ["fitbit", icon("watch-variant")],
  ["garmin", icon("watch")],
  ["googleFitSyncTrackSSO", scene("closeUp", { place: "home", people: ["woman", "man"], icon: "cloud-sync" })],
  ["trackerIntroSteps", scene("together", { place: "park", people: ["sister", "man"], icon: "shoe-print" })],
  ["trackerIntroBonus", scene("alone", { place: "harbour", people: ["man", "woman"], icon: "gift" })],
]);
