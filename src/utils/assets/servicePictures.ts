import type { ImageSourcePropType } from "react-native";
import { pictures } from "./servicePictures.generated";

const table = new Map(pictures);

/** The picture of a policy's service. Ids that the app doesn't know have none. */
export const servicePicture = (id: string): ImageSourcePropType | undefined => table.get(id)?.();
