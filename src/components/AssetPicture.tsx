import { Image, type ImageStyle, type StyleProp } from "react-native";
import { assetsMapping } from "@/src/utils/assets/assetsMapping";
import { CacheImage } from "@/vimo-mobile-stylesheet/CacheImage";

interface Props {
  /** The key of a picture that the app brings, or the address of another. */
  name: string;
  style: StyleProp<ImageStyle>;
  onLoad?(): void;
}

/** A picture that the configuration names. */
export function AssetPicture({ name, ...look }: Props) {
  const picture = assetsMapping.get(name);
  return picture ? (
    <Image {...look} source={picture} resizeMode="contain" />
  ) : (
    <CacheImage {...look} uri={name} resizeMode="contain" />
  );
}
