import { View, type ViewProps } from "react-native";
import { Col } from "./Col";
import { getBreakpointRowStyle, gridConfig } from "./inner/grid";
import { VimoSpace } from "./VimoSpace";

interface ContainerProps extends ViewProps {
  noPaddingTop?: boolean;
}

/** The content of a page, 16 points from the sides of the screen. */
export function Container({ style, noPaddingTop, children, ...rest }: ContainerProps) {
  const row = getBreakpointRowStyle(gridConfig.sm, {}, true);
  return (
    <View {...rest} style={[style, row, !noPaddingTop && VimoSpace.pt24]}>
      <Col>{children}</Col>
    </View>
  );
}
