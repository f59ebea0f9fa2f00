// What the app carries and the configuration names by key: pictures, and the animations of the intro.
// The tables are written by `scripts/artwork.ts`.
import type { ImageSourcePropType } from "react-native";
import { pictures } from "./pictures.generated";

const pictureTable = new Map(pictures);
const animationTable = new Map<string, () => object>([
  ["/assets/lottie/greeting-slides/greeting-slide-01.json", () => require("./greeting-slide-01.generated.json")],
  ["/assets/lottie/greeting-slides/greeting-slide-02.json", () => require("./greeting-slide-02.generated.json")],
  ["/assets/lottie/greeting-slides/greeting-slide-03.json", () => require("./greeting-slide-03.generated.json")],
]);

export const assetsMapping = {
  /** The picture of a key. Anything else may be the address of a remote one. */
  get: (key: string): ImageSourcePropType | undefined => pictureTable.get(key)?.(),
  /** The animation of a key, for the player of `platform/`. */
  animation: (key: string): object | undefined => animationTable.get(key)?.(),
};
