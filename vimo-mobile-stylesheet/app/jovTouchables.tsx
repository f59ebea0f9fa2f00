// The touchables for all features. They wrap those of React Native, ignore a second press within a second unless
// `debounceDisabled` is set, and report presses to analytics if `gaEnabled` is set.
import { createContext, type RefAttributes, useCallback, useContext, useLayoutEffect, useRef } from "react";
import {
  type AccessibilityRole,
  type GestureResponderEvent,
  type Role,
  TouchableHighlight,
  type TouchableHighlightProps,
  TouchableOpacity,
  type TouchableOpacityProps,
  TouchableWithoutFeedback,
  type TouchableWithoutFeedbackProps,
  type View,
} from "react-native";
import { recordScreenReaderFocus } from "@/platform/accessibility/screenReaderFocus";
import { blockTaps } from "@/platform/input/TapBlocker";
import { type Tagged, tagPress } from "./tagPress";

const GUARD_MS = 1000;

interface Extras extends Tagged {
  /** Ignored, since reports contain the current screen. */
  gaScreen?: string;
  /** Phones only know the older `accessibilityRole`, so the value must be valid for both. */
  role?: Role & AccessibilityRole;
}
interface Press extends Tagged {
  onPress?: ((event: GestureResponderEvent) => void) | null;
  debounceDisabled?: boolean;
}

/**
 * Returns the press handler of a touchable. It's the same function at each render, which saves React Native some work.
 */
function useGuardedPress(press: Press): (event: GestureResponderEvent) => void {
  const latest = useRef(press);
  latest.current = press;
  const guarded = useRef(false);
  const pressedAt = useRef(Number.NEGATIVE_INFINITY);
  // If the pressed view disappears, something else takes its place, such as the next row of a list. A second tap must
  // not press that.
  useLayoutEffect(
    () => () => {
      if (performance.now() - pressedAt.current < GUARD_MS) blockTaps();
    },
    [],
  );
  return useCallback((event) => {
    pressedAt.current = performance.now();
    const { debounceDisabled, onPress, ...tag } = latest.current;
    if (!debounceDisabled) {
      if (guarded.current) return;
      guarded.current = true;
      setTimeout(() => {
        guarded.current = false;
      }, GUARD_MS);
    }
    tagPress(tag);
    // When a dialog closes, it returns the focus of screen readers to the recorded view. That must be the whole button,
    // but the touch has recorded the text or picture inside.
    recordScreenReaderFocus(event?.currentTarget);
    onPress?.(event);
  }, []);
}

/**
 * True inside a touchable. Browsers don't allow a button inside a button, so only the outermost touchable has the role
 * "button" by default.
 */
const InsideTouchable = createContext(false);
function useRole(role: Extras["role"]): Extras["role"] {
  const isInside = useContext(InsideTouchable);
  return role ?? (isInside ? undefined : "button");
}

export type JovTouchableOpacityProps = TouchableOpacityProps &
  RefAttributes<View> &
  Extras & { debounceDisabled?: boolean };

export function JovTouchableOpacity(props: JovTouchableOpacityProps) {
  const { onPress, gaEnabled, gaText, debounceDisabled, ...rest } = props;
  const press = useGuardedPress({ onPress, gaEnabled, gaText, debounceDisabled });
  const role = useRole(props.role);
  return (
    <InsideTouchable value={true}>
      <TouchableOpacity accessibilityRole={role} {...rest} onPress={press} />
    </InsideTouchable>
  );
}

export function JovTouchableWithoutFeedback(props: TouchableWithoutFeedbackProps & Extras) {
  const { onPress, gaEnabled, gaText, ...rest } = props;
  const press = useGuardedPress({ onPress, gaEnabled, gaText });
  const role = useRole(props.role);
  return (
    <InsideTouchable value={true}>
      <TouchableWithoutFeedback accessibilityRole={role} {...rest} onPress={press} />
    </InsideTouchable>
  );
}

export function JovTouchableHighlight(props: TouchableHighlightProps & Extras) {
  const { onPress, gaEnabled, gaText, ...rest } = props;
  const press = useGuardedPress({ onPress, gaEnabled, gaText });
  const role = useRole(props.role);
  return (
    // The provider must be outside: `TouchableHighlight` dims its direct child, which has to be a view.
    <InsideTouchable value={true}>
      <TouchableHighlight accessibilityRole={role} {...rest} onPress={press} />
    </InsideTouchable>
  );
}
