// Pictures that the settings name by their paths on the web, and that the app brings along.
import type { ImageSourcePropType } from "react-native";

export const privilegesImageMap: ReadonlyMap<string, ImageSourcePropType> = new Map();
