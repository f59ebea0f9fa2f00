import { useCallback, useState } from "react";
import type { BannerItem } from "./ImageBanner";

type Theme = "light" | "dark";

/**
 * The look of what lies over a banner. It's the one that the picture asks for as soon as `onDraw` has told that the
 * picture is there. Until then the ground is light.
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
