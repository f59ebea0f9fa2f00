// Pictures that are part of the app, by the web paths that the settings use. `scripts/artwork.ts` draws them and writes
// the list.
import type { ImageSourcePropType } from "react-native";
import { pictures } from "./assets/pictures.generated";

const table = new Map(pictures);

export const privilegesImageMap = {
  has: (key: string): boolean => table.has(key),
  /** Returns undefined for all other names, which may be addresses of remote pictures. */
  get: (key: string): ImageSourcePropType | undefined => table.get(key)?.(),
};
