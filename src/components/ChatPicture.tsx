import { useState } from "react";
import { type ImageStyle, type StyleProp, View } from "react-native";
import { AskVimo } from "./AskVimo";
import { AssetPicture } from "./AssetPicture";

/** Drawn here, and not among the app's pictures. */
const drawn = ["", "/assets/images/ask-vimo-latest.png", "/assets/images/chat-bubble.png"];

interface Props {
  /** As the server gives it. */
  name: string;
  style: StyleProp<ImageStyle>;
}

function ServerPicture({ name, style }: Props) {
  const [isThere, setThere] = useState(false);
  return (
    <View>
      {!isThere && <AskVimo />}
      <AssetPicture
        name={name}
        onLoad={() => setThere(true)}
        style={[style, !isThere && { position: "absolute", opacity: 0 }]}
      />
    </View>
  );
}

/** The face of the chat. The app's own stands in until the server's has come. */
export function ChatPicture({ name = "", style }: Partial<Props>) {
  return drawn.includes(name) ? <AskVimo /> : <ServerPicture key={name} name={name} style={style} />;
}
