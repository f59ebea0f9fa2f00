import { useState } from "react";
import { type ImageStyle, type StyleProp, View } from "react-native";
import { AskVimo } from "./AskVimo";
import { AssetPicture } from "./AssetPicture";

/** For these names from the server, `AskVimo` is drawn instead of a picture. */
const askVimoNames = ["", "/assets/images/ask-vimo-latest.png", "/assets/images/chat-bubble.png"];

interface Props {
  /** The picture's name or address, from the server. */
  name: string;
  style: StyleProp<ImageStyle>;
}

function ServerPicture({ name, style }: Props) {
  const [isLoaded, setLoaded] = useState(false);
  return (
    <View>
      {!isLoaded && <AskVimo />}
      <AssetPicture
        name={name}
        onLoad={() => setLoaded(true)}
        style={[style, !isLoaded && { position: "absolute", opacity: 0 }]}
      />
    </View>
  );
}

/** The picture of the chat. Shows `AskVimo` until the server's picture has loaded. */
export function ChatPicture({ name = "", style }: Partial<Props>) {
  return askVimoNames.includes(name) ? <AskVimo /> : <ServerPicture key={name} name={name} style={style} />;
}
