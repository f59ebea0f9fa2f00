import { View } from "react-native";
import type { DialogViewProps } from "./DialogView";

export const hiddenFromReadersProps = { role: "heading" } as const;

export const DialogView = (props: DialogViewProps) => <View role="dialog" {...props} />;
