import { View, type ViewProps } from "react-native";
import { type ColumnOptions, formatColBreakpointOptions, getBreakpointColStyle, gridConfig } from "./inner/grid";

export interface ColProps extends ViewProps {
  /** The number of columns that it spans, out of six. Without a number, it spans all. */
  sm?: boolean | number | ColumnOptions;
}

export function Col({ sm = true, style, ...rest }: ColProps) {
  const options = formatColBreakpointOptions(sm, gridConfig.sm.maxColumns);
  return <View {...rest} style={[style, getBreakpointColStyle(gridConfig.sm, options)]} />;
}
