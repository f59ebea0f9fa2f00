// Shows a remote picture from its copy on the phone. The box stays empty until the copy is there.
import { Image, type ImageProps, View } from "react-native";
import { useCachedFile } from "./inner/useCachedFile";

interface CacheImageProps extends Omit<ImageProps, "source"> {
  source?: { uri?: string };
  /** Short for `source={{ uri }}`. */
  uri?: string;
}

/** `onLoadEnd` is also called if the picture can't be loaded. */
export function CacheImage({ source, uri = source?.uri, style, ...rest }: CacheImageProps) {
  const address = useCachedFile(uri, rest.onLoadEnd);
  if (!address) return <View style={style} />;
  return <Image {...rest} source={{ uri: address }} style={style} />;
}
