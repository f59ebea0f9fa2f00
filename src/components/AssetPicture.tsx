import { Image, type ImageStyle, type StyleProp } from "react-native";
import { assetsMapping } from "@/src/utils/assets/assetsMapping";
import { CacheImage } from "@/vimo-mobile-stylesheet/CacheImage";

interface Props {
  /** The key of a picture in the app, or the address of a remote one. */
  name: string;
  style: StyleProp<ImageStyle>;
  onLoad?(): void;
}

/** Shows a picture that the configuration names. */
export function AssetPicture({ name, ...look }: Props) {
  const picture = assetsMapping.get(name);
  return picture ? (
    <Image {...look} source={picture} resizeMode="contain" />
  ) : (
    <CacheImage {...look} uri={name} resizeMode="contain" />
  );
}
