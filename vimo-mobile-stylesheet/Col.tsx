import { View, type ViewProps } from "react-native";
import { type ColumnOptions, formatColBreakpointOptions, getBreakpointColStyle, gridConfig } from "./inner/grid";

export interface ColProps extends ViewProps {
  /** How many of the grid's six columns it takes; all of them when it's a flag or absent. */
  sm?: boolean | number | ColumnOptions;
}

export function Col({ sm = true, style, ...rest }: ColProps) {
  const options = formatColBreakpointOptions(sm, gridConfig.sm.maxColumns);
  return <View {...rest} style={[style, getBreakpointColStyle(gridConfig.sm, options)]} />;
}
