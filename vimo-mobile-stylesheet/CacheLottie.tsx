// Plays a remote animation from its copy on the phone. The box stays empty until the copy is there.
import { useMemo } from "react";
import { View } from "react-native";
import { Animation, type AnimationProps } from "@/platform/media/Animation";
import { useCachedFile } from "./inner/useCachedFile";

interface CacheLottieProps extends Omit<AnimationProps, "source"> {
  source: { uri?: string };
}

export function CacheLottie({ source: { uri }, style, ...rest }: CacheLottieProps) {
  const address = useCachedFile(uri);
  // A new object would restart the animation.
  const source = useMemo(() => address && { uri: address }, [address]);
  if (!source) return <View style={style} />;
  return <Animation {...rest} source={source} style={style} />;
}
