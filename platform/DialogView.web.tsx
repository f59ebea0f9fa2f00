import { View } from "react-native";
import type { DialogViewProps } from "./DialogView";

export const DialogView = (props: DialogViewProps) => <View role="dialog" {...props} />;
