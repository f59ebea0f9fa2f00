// An animation by its address, played from the phone's own copy. Until that is there, the box stays empty.
import { useMemo } from "react";
import { View } from "react-native";
import { Animation, type AnimationProps } from "@/platform/media/Animation";
import { useCachedFile } from "./inner/useCachedFile";

interface CacheLottieProps extends Omit<AnimationProps, "source"> {
  source: { uri?: string };
}

export function CacheLottie({ source: { uri }, style, ...rest }: CacheLottieProps) {
  const address = useCachedFile(uri);
  // The player starts anew with each new record.
  const source = useMemo(() => address && { uri: address }, [address]);
  if (!source) return <View style={style} />;
  return <Animation {...rest} source={source} style={style} />;
}
