// A picture by its address, drawn from the phone's own copy. Until that is there, the box stays empty.
import { Image, type ImageProps, View } from "react-native";
import { useCachedFile } from "./inner/useCachedFile";

interface CacheImageProps extends Omit<ImageProps, "source"> {
  source?: { uri?: string };
  /** Short for `source`. */
  uri?: string;
}

/** `onLoadEnd` comes for a picture that can't be had, too. */
export function CacheImage({ source, uri = source?.uri, style, ...rest }: CacheImageProps) {
  const address = useCachedFile(uri, rest.onLoadEnd);
  if (!address) return <View style={style} />;
  return <Image {...rest} source={{ uri: address }} style={style} />;
}
