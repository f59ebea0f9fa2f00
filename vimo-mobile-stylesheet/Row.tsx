import { Children, isValidElement, type ReactNode } from "react";
import { View, type ViewProps } from "react-native";
import type { ColProps } from "./Col";
import { getBreakpointRowStyle, gridConfig, type RowOptions } from "./inner/grid";

interface RowProps extends ViewProps {
  sm?: RowOptions;
}

/** Sorts the columns, since React Native's layout doesn't support `order`. */
function inOrder(children: ReactNode): ReactNode {
  const orderOf = (column: ReactNode) => {
    const sm = isValidElement<ColProps>(column) ? column.props.sm : undefined;
    return typeof sm === "object" ? (sm.order ?? 0) : 0;
  };
  const columns = Children.toArray(children);
  return columns.some(orderOf) ? columns.sort((a, b) => orderOf(a) - orderOf(b)) : children;
}

/** A row of `Col`s in the page grid. Columns without room continue on the next line. */
export function Row({ sm, style, children, ...rest }: RowProps) {
  return (
    <View {...rest} style={[style, getBreakpointRowStyle(gridConfig.sm, sm)]}>
      {inOrder(children)}
    </View>
  );
}
