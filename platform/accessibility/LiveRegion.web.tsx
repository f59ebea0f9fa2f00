import { View } from "react-native";
import type { LiveRegionProps } from "./LiveRegion";

export const LiveRegion = ({ role = "alert", says: _says, ...view }: LiveRegionProps) => <View role={role} {...view} />;
