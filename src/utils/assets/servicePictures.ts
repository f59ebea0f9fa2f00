import type { ImageSourcePropType } from "react-native";
import { pictures } from "./servicePictures.generated";

const table = new Map(pictures);

/** Returns the picture of a policy's service, or undefined if the app doesn't know the id. */
export const servicePicture = (id: string): ImageSourcePropType | undefined => table.get(id)?.();
