import { View } from "react-native";
import type { LiveViewProps } from "./LiveView";

export const LiveView = ({ role = "alert", says: _says, ...view }: LiveViewProps) => <View role={role} {...view} />;
