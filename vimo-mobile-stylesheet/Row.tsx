import { Children, isValidElement, type ReactNode } from "react";
import { View, type ViewProps } from "react-native";
import type { ColProps } from "./Col";
import { getBreakpointRowStyle, gridConfig, type RowOptions } from "./inner/grid";

interface RowProps extends ViewProps {
  sm?: RowOptions;
}

/** The toolkit's layout knows no `order`. */
function inOrder(children: ReactNode): ReactNode {
  const orderOf = (column: ReactNode) => {
    const sm = isValidElement<ColProps>(column) ? column.props.sm : undefined;
    return typeof sm === "object" ? (sm.order ?? 0) : 0;
  };
  const columns = Children.toArray(children);
  return columns.some(orderOf) ? columns.sort((a, b) => orderOf(a) - orderOf(b)) : children;
}

/** A line of `Col`s of the page grid, which goes on in a next line when it's full. */
export function Row({ sm, style, children, ...rest }: RowProps) {
  return (
    <View {...rest} style={[style, getBreakpointRowStyle(gridConfig.sm, sm)]}>
      {inOrder(children)}
    </View>
  );
}
