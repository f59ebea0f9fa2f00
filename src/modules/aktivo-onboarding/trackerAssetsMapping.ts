// The tracker's own pictures, by the keys that the server's settings use. `scripts/artwork.ts` writes the list.
import type { ImageSourcePropType } from "react-native";
import { pictures } from "./assets/pictures.generated";

const table = new Map(pictures);

export const trackerAssetsMapping = {
  get: (key: string): ImageSourcePropType | undefined => table.get(key)?.(),
};
