import { View } from "react-native";
import type { LiveViewProps } from "./LiveRegion";

export const LiveRegion = ({ role = "alert", says: _says, ...view }: LiveViewProps) => <View role={role} {...view} />;
