import type { ImageStyle, StyleProp } from "react-native";
import { AskVimo } from "./AskVimo";
import { AssetPicture } from "./AssetPicture";

/** Drawn here, and not among the app's pictures. */
const drawn = ["", "/assets/images/ask-vimo-latest.png", "/assets/images/chat-bubble.png"];

/** The face of the chat, by the name that the server gives it. Until it has told one, the app's own stands in. */
export function ChatPicture({ name = "", style }: { name?: string; style: StyleProp<ImageStyle> }) {
  if (drawn.includes(name)) return <AskVimo />;
  return <AssetPicture name={name} style={style} />;
}
