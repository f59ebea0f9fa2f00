import { memo } from "react";
import { JovTouchableOpacity, type JovTouchableOpacityProps } from "./app/jovTouchables";

interface TouchableOpacityProps extends JovTouchableOpacityProps {
  /** Called before `onPress`, to report the press. */
  gaHandler?: () => void;
}

/** Ignores a second press within a second. If it's disabled, it still dims when pressed, but calls no handler. */
export const TouchableOpacity = memo(function TouchableOpacity(props: TouchableOpacityProps) {
  const { onPress, gaHandler, disabled, ...rest } = props;
  return (
    <JovTouchableOpacity
      {...rest}
      debounceDisabled={disabled ?? undefined}
      onPress={(event) => {
        if (disabled) return;
        gaHandler?.();
        onPress?.(event);
      }}
    />
  );
});
