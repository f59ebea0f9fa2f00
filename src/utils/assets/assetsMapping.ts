// The app's pictures and the animations of the intro, by the keys that the configuration uses. `scripts/artwork.ts`
// draws them.
import type { ImageSourcePropType } from "react-native";
import { pictures } from "./pictures.generated";

const pictureTable = new Map(pictures);
const animationTable = new Map<string, () => object>([
  ["/assets/lottie/greeting-slides/greeting-slide-01.json", () => require("./greeting-slide-01.generated.json")],
  ["/assets/lottie/greeting-slides/greeting-slide-02.json", () => require("./greeting-slide-02.generated.json")],
  ["/assets/lottie/greeting-slides/greeting-slide-03.json", () => require("./greeting-slide-03.generated.json")],
]);

export const assetsMapping = {
  /** Returns undefined for an unknown key, which may be the address of a remote picture. */
  get: (key: string): ImageSourcePropType | undefined => pictureTable.get(key)?.(),
  /** Returns an animation for the player in `platform/media/`. */
  animation: (key: string): object | undefined => animationTable.get(key)?.(),
};
