import { useCallback, useState } from "react";
import type { BannerItem } from "./ImageBanner";

type Theme = "light" | "dark";

/**
 * Returns the theme for what lies over a banner. It's the banner's own theme after `onDraw` has reported that its
 * picture is visible. Until then it's "dark", since the background is light.
 */
export function useBannerTheme({ imageSrc = "", theme = "dark" }: Pick<BannerItem, "imageSrc"> & { theme?: Theme }) {
  const [drawn, setDrawn] = useState<readonly string[]>([]);
  const onDraw = useCallback(
    (picture: string) => setDrawn((all) => (all.includes(picture) ? all : [...all, picture])),
    [],
  );
  const current: Theme = drawn.includes(imageSrc) ? theme : "dark";
  return { theme: current, onDraw };
}
