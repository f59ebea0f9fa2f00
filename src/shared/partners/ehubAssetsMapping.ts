// The hub's built-in pictures, by their names in the settings. `scripts/artwork.ts` draws them.
import type { ImageSourcePropType } from "react-native";
import { pictures } from "./assets/pictures.generated";

const table = new Map(pictures);

export const ehubAssetsMapping = {
  has: (key: string): boolean => table.has(key),
  get: (key: string): ImageSourcePropType | undefined => table.get(key)?.(),
};
