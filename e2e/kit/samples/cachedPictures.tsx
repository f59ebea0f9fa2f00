import { CacheImage } from "@/vimo-mobile-stylesheet/CacheImage";
import { CacheLottie } from "@/vimo-mobile-stylesheet/CacheLottie";
import spinner from "@/vimo-mobile-stylesheet/inner/Spinner-Native.generated.json";
import type { Samples } from "../sample";

const ANIMATION = `data:application/json,${encodeURIComponent(JSON.stringify(spinner))}#.json`;
const box = { height: 120, borderWidth: 1, borderColor: "#cccccc" } as const;

export const samples: Samples = {
  CacheImage: {
    "a picture": () => <CacheImage uri={`${window.location.origin}/content/pictures/harbour-wide.jpg`} style={box} />,
    "no address": () => <CacheImage source={{ uri: "" }} style={box} />,
  },
  CacheLottie: {
    "an animation": () => <CacheLottie source={{ uri: ANIMATION }} style={box} autoPlay loop />,
  },
};
