import { memo } from "react";
import { JovTouchableOpacity, type JovTouchableOpacityProps } from "./app/jovTouchables";

interface TouchableOpacityProps extends JovTouchableOpacityProps {
  /** Reports the press, before `onPress`. */
  gaHandler?: () => void;
}

/** Takes a second press only after a second. Disabled, it still dims but reports nothing. */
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
