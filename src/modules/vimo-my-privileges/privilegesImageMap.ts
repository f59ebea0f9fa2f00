// Pictures that the settings name by their paths on the web, and that the app brings along.
// `scripts/artwork.ts` draws them and writes the table.
import type { ImageSourcePropType } from "react-native";
import { pictures } from "./assets/pictures.generated";

const table = new Map(pictures);

export const privilegesImageMap = {
  has: (key: string): boolean => table.has(key),
  /** The picture of a key. Anything else may be the address of a remote one. */
  get: (key: string): ImageSourcePropType | undefined => table.get(key)?.(),
};
