/*
 * Shows the kit's picture and animation components with files from the server that also serves the
 * page, and a picture without an address. The shared style gives each one the same height and a
 * border, so an empty one is still visible.
 */
import { CacheImage } from "@/vimo-mobile-stylesheet/CacheImage";
import { CacheLottie } from "@/vimo-mobile-stylesheet/CacheLottie";
import type { Samples } from "../sample";

const content = `${window.location.origin}/content`;
const box = { height: 120, borderWidth: 1, borderColor: "#cccccc" } as const;

export const samples: Samples = {
  CacheImage: {
    "a picture": () => <CacheImage uri={`${content}/pictures/travel-wide.jpg`} style={box} />,
    "no address": () => <CacheImage source={{ uri: "" }} style={box} />,
  },
  CacheLottie: {
    "an animation": () => (
      <CacheLottie source={{ uri: `${content}/animations/sunrise.json` }} style={box} autoPlay loop />
    ),
  },
};
