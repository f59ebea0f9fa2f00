import { Image, type ImageStyle, type StyleProp } from "react-native";
import { CacheImage } from "@/vimo-mobile-stylesheet/CacheImage";
import { ehubAssetsMapping } from "./ehubAssetsMapping";

interface Props {
  /** The name of a built-in picture, or an address. */
  name: string;
  style: StyleProp<ImageStyle>;
  resizeMode?: "cover" | "contain" | "stretch";
}

export function EHubPicture({ name, style, resizeMode = "contain" }: Props) {
  const picture = ehubAssetsMapping.get(name);
  return picture ? (
    <Image source={picture} style={style} resizeMode={resizeMode} />
  ) : (
    <CacheImage uri={name} style={style} resizeMode={resizeMode} />
  );
}
