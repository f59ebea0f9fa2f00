// Plays Lottie animations. A file that is none draws nothing.
import LottieView, { type AnimationObject } from "lottie-react-native";
import type { Ref } from "react";
import { Platform, type StyleProp, type ViewStyle } from "react-native";
import { plainPath } from "../storage/paths";

export interface AnimationHandle {
  /** From the start, once or for ever. */
  play(): void;
  /** Back to the first frame, where it waits. */
  reset(): void;
}

export interface AnimationProps {
  ref?: Ref<AnimationHandle>;
  /** The record itself, or the address of its file. */
  source: object | { uri: string };
  autoPlay?: boolean;
  loop?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Android's player takes a file's path, the one of iOS its address. */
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
