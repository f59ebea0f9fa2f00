import { Image, type ImageStyle, type StyleProp } from "react-native";
import { CacheImage } from "@/vimo-mobile-stylesheet/CacheImage";
import { assetsMapping } from "../utils/assets/assetsMapping";
import { AskVimo } from "./AskVimo";

/** Drawn here, and not among the app's pictures. */
const drawn = ["", "/assets/images/ask-vimo-latest.png", "/assets/images/chat-bubble.png"];

/** The face of the chat, by the name that the server gives it. Until it has told one, the app's own stands in. */
export function ChatPicture({ name = "", style }: { name?: string; style: StyleProp<ImageStyle> }) {
  if (drawn.includes(name)) return <AskVimo />;
  const picture = assetsMapping.get(name);
  return picture ? (
    <Image source={picture} style={style} resizeMode="contain" />
  ) : (
    <CacheImage uri={name} style={style} resizeMode="contain" />
  );
}
