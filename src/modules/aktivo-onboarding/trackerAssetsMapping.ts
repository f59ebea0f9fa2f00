// The tracker's own pictures, by the keys under which the settings name them. Written by `scripts/artwork.ts`.
import type { ImageSourcePropType } from "react-native";
import { pictures } from "./assets/pictures.generated";

const table = new Map(pictures);

export const trackerAssetsMapping = {
  get: (key: string): ImageSourcePropType | undefined => table.get(key)?.(),
};
