/*
 * These samples draw every entry of the generated picture list, the greeting animations and a few
 * images found by id. Keys and paths go through assetsMapping or img to become sources, so a
 * broken lookup shows up as a gap on the page.
 */
import { useRef } from "react";
import { Image, View } from "react-native";
import { Animation, type AnimationHandle } from "@/platform/media/Animation";
import { assetsMapping } from "@/src/utils/assets/assetsMapping";
import { pictures } from "@/src/utils/assets/pictures.generated";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { img } from "@/vimo-mobile-stylesheet/img";
import { type Samples, text } from "../sample";

/**
 * The zero before the number is fixed text: 1 gives greeting-slide-01.json, but 10 would give
 * greeting-slide-010.json.
 */
const greetings = [1, 2, 3].map((number) => `/assets/lottie/greeting-slides/greeting-slide-0${number}.json`);

/**
 * When the mapping has no animation for the name, the player gets an empty object as its source
 * instead of undefined.
 */
function Greeting({ name }: { name: string }) {
  // The ref is null until the player has mounted, and a press before then does nothing because of
  // the optional call.
  const animation = useRef<AnimationHandle>(null);
  return (
    <View style={{ backgroundColor: "#cfeade" }}>
      <Animation ref={animation} source={assetsMapping.animation(name) ?? {}} autoPlay style={{ height: 280 }} />
      <JovTouchableOpacity style={{ padding: 8 }} onPress={() => animation.current?.play()}>
        <JovText>{text("Play again", "重播")}</JovText>
      </JovTouchableOpacity>
    </View>
  );
}

export const samples: Samples = {
  assetsMapping: {
    "all pictures, 48": () => (
      <View style={{ flexDirection: "row", flexWrap: "wrap", gap: 4, padding: 4, backgroundColor: "#cfeade" }}>
        {pictures.map(([key]) => (
          <Image key={key} source={assetsMapping.get(key)} style={{ width: 48, height: 48 }} resizeMode="contain" />
        ))}
      </View>
    ),
    // The path is both the lookup name and the React key, so the paths must stay distinct.
    greetings: () => greetings.map((name) => <Greeting key={name} name={name} />),
  },
  img: {
    avatars: () => (
      <View style={{ flexDirection: "row", gap: 8 }}>
        {["male-avatar", "female-avatar", "unisex-avatar", "arrow-down-dark"].map((id) => (
          <Image key={id} source={img(id)} style={{ width: 48, height: 48 }} />
        ))}
      </View>
    ),
  },
};
