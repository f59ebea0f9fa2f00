// The pictures of the step tracker. For sources of steps, these are our own drawings, not the makers' logos.
import type { Picture } from "./draw";
import { iconOnTint } from "./drawPictures";
import { type Arrangement, drawScene, SCENE_SIZE, type Scene } from "./scenes";

const icon = (name: string): Picture => ({ content: iconOnTint(name), width: 84, height: 84 });

const scene = (arrangement: Arrangement, description: Omit<Scene, "light" | "isOther">): Picture => ({
  ...SCENE_SIZE,
  content: drawScene(arrangement, { ...description, light: 0, isOther: true }),
});

/** Returns a picture in the proportions that the introduction's pages need. */
const introduction = (arrangement: Arrangement, description: Omit<Scene, "light" | "isOther">): Picture => ({
  ...scene(arrangement, description),
  width: 3 * 268,
  canvas: "35 0 268 200",
});

/** The pictures by their keys in the settings, without "images/" and the extension. */
export const trackerPictures = new Map<string, Picture>([
  ["appleHealth", icon("heart-pulse")],
  ["googleFit", icon("run")],
  ["fitbit", icon("watch-variant")],
  ["garmin", icon("watch")],
  ["googleFitSyncTrackSSO", scene("closeUp", { place: "home", people: ["woman", "man"], icon: "cloud-sync" })],
  ["trackerIntroSteps", introduction("together", { place: "park", people: ["sister", "man"], icon: "shoe-print" })],
  ["trackerIntroBonus", introduction("alone", { place: "harbour", people: ["man", "woman"], icon: "gift" })],
]);

/** The pictures of the step bonus. Each has the shape of its place on the screen. */
export const bonusPictures = new Map<string, Picture>([
  [
    "illusHealthChallenges",
    {
      ...scene("alone", { place: "park", people: ["man", "woman"], icon: "trophy" }),
      width: 3 * 228,
      height: 3 * 206,
      canvas: "64 0 221 200",
      isScene: false,
    },
  ],
  [
    "welcome_jov_goal_illustrution",
    {
      ...scene("together", { place: "harbour", people: ["sister", "brother"], icon: "shoe-print" }),
      width: 3 * 309,
      height: 3 * 200,
      canvas: "17 0 309 200",
      isScene: false,
    },
  ],
]);
