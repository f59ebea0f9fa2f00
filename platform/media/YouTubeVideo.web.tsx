// Browser: a placeholder with a clock replaces YouTube's player, and reports the same states.
import { useEffect, useImperativeHandle, useRef, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { ScaledText } from "../accessibility/ScaledText";
import { getSimulatedAnswers, recordCall } from "../simulator";
import { PlayerIcon } from "./PlayerIcon";
import type { YouTubeState, YouTubeVideoProps } from "./YouTubeVideo";

declare module "../simulator" {
  interface SimulatedAnswers {
    youTube: { title: string; seconds: number };
  }
}

const film = () => getSimulatedAnswers("youTube", { title: "A look inside", seconds: 60 });

/** The position in the video, in seconds. */
class Position {
  private reached = 0;
  private startedAt: number | undefined;

  get current(): number {
    const running = this.startedAt === undefined ? 0 : (Date.now() - this.startedAt) / 1000;
    return Math.min(film().seconds, this.reached + running);
  }
  /** Starts the clock, from 0 if the video has ended. Returns the seconds that are left. */
  start(): number {
    if (this.reached >= film().seconds) this.reached = 0;
    this.startedAt = Date.now();
    return film().seconds - this.reached;
  }
  stop(): void {
    this.reached = this.current;
    this.startedAt = undefined;
  }
}

/** Formats seconds like "0:07". */
const clock = (seconds: number) => `${Math.floor(seconds / 60)}:${String(Math.floor(seconds % 60)).padStart(2, "0")}`;

function Clock({ position, isRunning }: { position: Position; isRunning: boolean }) {
  const [, setTicks] = useState(0);
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setTicks((ticks) => ticks + 1), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);
  return (
    <ScaledText aria-hidden style={styles.text}>
      {clock(position.current)} / {clock(film().seconds)}
    </ScaledText>
  );
}

export function YouTubeVideo({ ref, videoId, play, width, height = 200, onState, onLayout }: YouTubeVideoProps) {
  /** Undefined until the first start, as in YouTube's player. */
  const [state, setState] = useState<YouTubeState>();
  const [position] = useState(() => new Position());
  const isPlaying = state === "playing";
  const latestOnState = useRef(onState);
  latestOnState.current = onState;

  useImperativeHandle(ref, () => ({
    currentTime: async () => position.current,
    duration: async () => film().seconds,
  }));

  useEffect(() => setState(play ? "playing" : (before) => (before === "playing" ? "paused" : before)), [play]);
  const hasStarted = state !== undefined;
  useEffect(() => {
    if (hasStarted) latestOnState.current("unstarted");
  }, [hasStarted]);
  useEffect(() => {
    if (state) latestOnState.current(state);
  }, [state]);
  useEffect(() => {
    if (!isPlaying) return;
    const end = setTimeout(() => setState("ended"), position.start() * 1000);
    return () => {
      clearTimeout(end);
      position.stop();
    };
  }, [isPlaying, position]);

  return (
    <View testID={videoId} style={[styles.ground, { width, height }]} onLayout={onLayout}>
      <Pressable
        role="button"
        aria-label={isPlaying ? "Pause" : "Play"}
        style={styles.surface}
        onPress={() => setState(isPlaying ? "paused" : "playing")}
      >
        <View style={styles.button}>
          <PlayerIcon name={isPlaying ? "pause" : "play"} size={32} />
        </View>
        <Clock position={position} isRunning={isPlaying} />
      </Pressable>
    </View>
  );
}

export async function videoMeta(videoId: string): Promise<{ title: string }> {
  recordCall("youTube", "videoMeta", videoId);
  return { title: film().title };
}

const styles = StyleSheet.create({
  ground: { overflow: "hidden", backgroundColor: "#23214f" },
  surface: { flex: 1, alignItems: "center", justifyContent: "center" },
  button: { paddingVertical: 8, paddingHorizontal: 20, borderRadius: 12, backgroundColor: "#d22f2f" },
  text: { marginTop: 12, fontVariant: ["tabular-nums"], fontSize: 12, color: "#ffffff" },
});
