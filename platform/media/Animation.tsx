// Plays Lottie animations. Shows nothing if the file doesn't contain one.
import LottieView, { type AnimationObject } from "lottie-react-native";
import type { Ref } from "react";
import { Platform, type StyleProp, type ViewStyle } from "react-native";
import { plainPath } from "../storage/paths";

export interface AnimationHandle {
  /** Plays from the start. Repeats if `loop` is set. */
  play(): void;
  /** Goes back to the first frame and stops there. */
  reset(): void;
}

export interface AnimationProps {
  ref?: Ref<AnimationHandle>;
  /** The animation's data, or the address of its file. */
  source: object | { uri: string };
  autoPlay?: boolean;
  loop?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Android's player needs the file's path, and iOS's player its address. */
const fileSource = (uri: string) => ({ uri: Platform.OS === "android" ? plainPath(uri) : uri });

export function Animation({ ref, source, loop = false, ...rest }: AnimationProps) {
  return (
    <LottieView
      {...rest}
      ref={ref as Ref<LottieView>}
      loop={loop}
      source={"uri" in source ? fileSource(source.uri) : (source as AnimationObject)}
      onAnimationFailure={() => {}}
    />
  );
}
