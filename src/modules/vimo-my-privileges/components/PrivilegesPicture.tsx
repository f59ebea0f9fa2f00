import { Image, type ImageStyle, type StyleProp } from "react-native";
import { CacheImage } from "@/vimo-mobile-stylesheet/CacheImage";
import { privilegesImageMap } from "../privilegesImageMap";

interface Props {
  /** The web path of a picture that is part of the app, or the address of a remote one. */
  name: string;
  style: StyleProp<ImageStyle>;
  resizeMode?: "cover" | "contain";
}

/** A picture that the settings name. */
export function PrivilegesPicture({ name, style, resizeMode = "contain" }: Props) {
  const picture = privilegesImageMap.get(name);
  return picture ? (
    <Image source={picture} style={style} resizeMode={resizeMode} />
  ) : (
    <CacheImage uri={name} style={style} resizeMode={resizeMode} />
  );
}
