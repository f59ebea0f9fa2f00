// Plays a video from an address. A press starts and pauses it, and a long press opens the full screen.
import { useVideoPlayer, type VideoPlayer, VideoView } from "expo-video";
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from "react";
import { ActivityIndicator, Image, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { markHandled } from "../markHandled";
import { useExclusivePlayback } from "./exclusivePlayback";
import { PlayerIcon } from "./PlayerIcon";

interface VideoTexts {
  play: string;
  pause: string;
  fullScreen: string;
}

interface VideoProps {
  url: string;
  /** The address of a picture that is shown until the video starts, and if it has failed. */
  poster?: string;
  style?: StyleProp<ViewStyle>;
  /** The buttons' labels for screen readers. */
  texts?: VideoTexts;
  /** Called once, when the video first plays. */
  onStart?(): void;
  /** Called each second while the video plays in full screen. Meanwhile the app gets no touches. */
  onWatch?(): void;
}

const ENGLISH: VideoTexts = { play: "Play", pause: "Pause", fullScreen: "Full screen" };
const TICK = 250;

/** Returns the player's state. `part` is the position, from 0 to 1. */
function usePlayback(player: VideoPlayer) {
  const [isPlaying, setPlaying] = useState(false);
  const [status, setStatus] = useState(player.status);
  const [part, setPart] = useState(0);

  useEffect(() => {
    const playing = player.addListener("playingChange", (event) => setPlaying(event.isPlaying));
    const changed = player.addListener("statusChange", (event) => setStatus(event.status));
    return () => {
      playing.remove();
      changed.remove();
    };
  }, [player]);

  useEffect(() => {
    const measure = () => setPart(player.duration > 0 ? player.currentTime / player.duration : 0);
    if (!isPlaying) return;
    const timer = setInterval(measure, TICK);
    return () => clearInterval(timer);
  }, [player, isPlaying]);

  return { isPlaying, status, part };
}

/** Plays from the current position, or from the start if the video has ended. Loads it again if that has failed. */
async function start(player: VideoPlayer, url: string): Promise<void> {
  if (player.status === "error") await player.replaceAsync(url);
  if (player.duration > 0 && player.currentTime >= player.duration) player.replay();
  else player.play();
}

export function Video({ url, poster, style, texts = ENGLISH, onStart, onWatch }: VideoProps) {
  const view = useRef<VideoView>(null);
  const player = useVideoPlayer(url);
  const { isPlaying, status, part } = usePlayback(player);
  useExclusivePlayback(isPlaying, () => player.pause());
  const [hasStarted, setStarted] = useState(false);
  const [fillsScreen, setFillsScreen] = useState(false);
  const latestOnStart = useRef(onStart);
  latestOnStart.current = onStart;

  useEffect(() => {
    if (isPlaying) setStarted(true);
  }, [isPlaying]);
  useEffect(() => {
    if (hasStarted) latestOnStart.current?.();
  }, [hasStarted]);

  const watch = useEffectEvent(() => onWatch?.());
  // A layout effect, since its cleanup must run before the player is released. After that, the player throws.
  useLayoutEffect(() => {
    if (!fillsScreen || !isPlaying) return;
    // Uses the player's clock: Android stops the app's timers while the full screen is open.
    const moments = player.addListener("timeUpdate", () => watch());
    player.timeUpdateEventInterval = 1;
    return () => {
      player.timeUpdateEventInterval = 0;
      moments.remove();
    };
  }, [player, fillsScreen, isPlaying]);

  const hasFailed = status === "error";
  const press = () => (isPlaying ? player.pause() : markHandled(start(player, url)));
  const fillScreen = () => markHandled(Promise.resolve(view.current?.enterFullscreen()));
  return (
    <View style={[styles.ground, style]}>
      <VideoView
        ref={view}
        player={player}
        // iOS: without these controls, the customer couldn't leave the full screen.
        nativeControls={fillsScreen}
        onFullscreenEnter={() => setFillsScreen(true)}
        onFullscreenExit={() => setFillsScreen(false)}
        contentFit="contain"
        style={styles.film}
      />
      {poster && (!hasStarted || hasFailed) ? (
        <Image source={{ uri: poster }} style={styles.film} resizeMode="cover" />
      ) : null}
      <Pressable
        role="button"
        aria-label={isPlaying ? texts.pause : texts.play}
        style={styles.surface}
        onPress={press}
        onLongPress={fillScreen}
      >
        {isPlaying ? null : (
          <View style={styles.button}>
            <PlayerIcon name={hasFailed ? "again" : "play"} size={32} />
          </View>
        )}
        {isPlaying && status === "loading" ? <ActivityIndicator color="#ffffff" /> : null}
      </Pressable>
      {hasStarted && !hasFailed ? (
        <View style={styles.controls} pointerEvents="box-none">
          <PlayerIcon name={isPlaying ? "pause" : "play"} />
          <View style={styles.track}>
            <View style={[styles.shown, { width: `${Math.min(100, part * 100)}%` }]} />
          </View>
          <Pressable role="button" aria-label={texts.fullScreen} hitSlop={10} onPress={fillScreen}>
            <PlayerIcon name="fullScreen" />
          </Pressable>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { overflow: "hidden", backgroundColor: "#000000" },
  film: { ...StyleSheet.absoluteFill, width: "100%", height: "100%" },
  surface: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
  button: {
    width: 56,
    height: 56,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 28,
    backgroundColor: "rgba(0, 0, 0, 0.55)",
  },
  controls: {
    position: "absolute",
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 12,
    backgroundColor: "rgba(0, 0, 0, 0.4)",
  },
  track: { flex: 1, height: 3, borderRadius: 1.5, overflow: "hidden", backgroundColor: "rgba(255, 255, 255, 0.4)" },
  shown: { height: 3, backgroundColor: "#ffffff" },
});
