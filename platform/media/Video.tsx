// A film at an address. A press starts and pauses it, a long one fills the screen, and its controls stay in view.
import { useVideoPlayer, type VideoPlayer, VideoView } from "expo-video";
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from "react";
import { ActivityIndicator, Image, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { markHandled } from "../markHandled";
import { PlayerIcon } from "./PlayerIcon";
import { usePlaysAlone } from "./playsAlone";

interface VideoTexts {
  play: string;
  pause: string;
  fullScreen: string;
}

interface VideoProps {
  url: string;
  /** The address of the picture that shows until the film starts. */
  poster?: string;
  style?: StyleProp<ViewStyle>;
  /** What screen readers say of the buttons. */
  texts?: VideoTexts;
  /** Told once. */
  onStart?(): void;
  /** Told each second while the film plays and fills the screen, where nobody touches the app. */
  onWatch?(): void;
}

const ENGLISH: VideoTexts = { play: "Play", pause: "Pause", fullScreen: "Full screen" };
const TICK = 250;

/** What the film is doing, and how much of it has been shown. */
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

/** From where it was paused, from the start once it has ended, or anew when it couldn't be loaded. */
async function start(player: VideoPlayer, url: string): Promise<void> {
  if (player.status === "error") await player.replaceAsync(url);
  if (player.duration > 0 && player.currentTime >= player.duration) player.replay();
  else player.play();
}

export function Video({ url, poster, style, texts = ENGLISH, onStart, onWatch }: VideoProps) {
  const view = useRef<VideoView>(null);
  const player = useVideoPlayer(url);
  const { isPlaying, status, part } = usePlayback(player);
  usePlaysAlone(isPlaying, () => player.pause());
  const [hasStarted, setStarted] = useState(false);
  const [fillsScreen, setFillsScreen] = useState(false);
  const told = useRef(onStart);
  told.current = onStart;

  useEffect(() => {
    if (isPlaying) setStarted(true);
  }, [isPlaying]);
  useEffect(() => {
    if (hasStarted) told.current?.();
  }, [hasStarted]);

  const watch = useEffectEvent(() => onWatch?.());
  // Ends before the player is released, which then refuses everything.
  useLayoutEffect(() => {
    if (!fillsScreen || !isPlaying) return;
    // The player's own clock: Android stops the app's behind its full screen.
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
        // iPhones have no other way back from the full screen.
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
