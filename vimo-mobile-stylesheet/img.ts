import type { ImageSourcePropType } from "react-native";
import { pictures } from "./inner/pictures.generated";

const table = new Map(pictures);

/** Returns one of the UI kit's own pictures, such as "male-avatar". */
export function img(id: string): ImageSourcePropType {
  const load = table.get(id);
  if (!load) throw new Error(`Image id ${id} not found.`);
  return load();
}
