// The hub's own pictures, by the names that the settings give them.
import type { ImageSourcePropType } from "react-native";

export const ehubAssetsMapping: ReadonlyMap<string, ImageSourcePropType> = new Map();
