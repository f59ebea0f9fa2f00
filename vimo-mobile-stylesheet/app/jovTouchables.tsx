// The touchables of all features: the toolkit's own, which take a second press only after a second
// and report presses to analytics.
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
  /** Accepted from callers and not read: a tag names the current screen. */
  gaScreen?: string;
  /** Phones hear of it under the toolkit's older name alone. */
  role?: Role & AccessibilityRole;
}
interface Press extends Tagged {
  onPress?: ((event: GestureResponderEvent) => void) | null;
  debounceDisabled?: boolean;
}

/** The press handler of one mounted touchable. It stays the same function, so a redraw costs the toolkit nothing. */
function useGuardedPress(press: Press): (event: GestureResponderEvent) => void {
  const latest = useRef(press);
  latest.current = press;
  const guarded = useRef(false);
  const pressedAt = useRef(Number.NEGATIVE_INFINITY);
  // What the customer has pressed is gone, and something else is in its place: the next line of a list, for one.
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
    // A touch says on which text or picture within.
    recordScreenReaderFocus(event?.currentTarget);
    onPress?.(event);
  }, []);
}

/** A browser allows no button inside a button, so only the outermost touchable is one by default. */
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
    // Not around the child: the toolkit dims that one itself.
    <InsideTouchable value={true}>
      <TouchableHighlight accessibilityRole={role} {...rest} onPress={press} />
    </InsideTouchable>
  );
}
