// Uses the light player, which doesn't run code from the animation's file: some files come from other servers. The
// player loads with the first animation. In unit tests the view stays empty, but `play` and `reset` are recorded.
import type { AnimationItem } from "lottie-web";
import { useEffect, useImperativeHandle, useRef } from "react";
import { View } from "react-native";
import { recordCall } from "../simulator";
import type { AnimationProps } from "./Animation";

const drawable = process.env.NODE_ENV !== "test";
const loadPlayer = async () => (await import("lottie-web/build/player/lottie_light")).default;

/** Resolves with a copy of the data for each view, because the player changes what it draws. */
async function read(source: AnimationProps["source"]): Promise<object> {
  if (!("uri" in source)) return structuredClone(source);
  const animation = await (await fetch(source.uri)).json();
  if (!Array.isArray(animation?.layers)) throw new Error("not an animation");
  return animation;
}

export function Animation({ ref, source, autoPlay = false, loop = false, style }: AnimationProps) {
  const view = useRef<View>(null);
  const player = useRef<AnimationItem>(undefined);
  /** True if the animation should play as soon as it has loaded. */
  const shouldPlay = useRef(autoPlay);

  useImperativeHandle(ref, () => ({
    play() {
      recordCall("animation", "play");
      shouldPlay.current = true;
      player.current?.goToAndPlay(0);
    },
    reset() {
      recordCall("animation", "reset");
      shouldPlay.current = false;
      player.current?.goToAndStop(0);
    },
  }));

  useEffect(() => {
    if (!drawable) return;
    let isUnmounted = false;
    const draw = async () => {
      const [lottie, animationData] = await Promise.all([loadPlayer(), read(source)]);
      const container = view.current as unknown as Element | null;
      if (isUnmounted || !container) return;
      player.current = lottie.loadAnimation({ container, animationData, loop, autoplay: shouldPlay.current });
    };
    // The address may return anything: a picture, an error page or nothing.
    draw().catch(() => {});
    return () => {
      isUnmounted = true;
      player.current?.destroy();
      player.current = undefined;
    };
  }, [source, loop]);

  return <View ref={view} style={style} aria-hidden />;
}
