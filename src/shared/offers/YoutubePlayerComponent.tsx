// A YouTube video within a page. Reports to analytics how the customer plays it.
import { useEffect, useRef, useState } from "react";
import { useSelector } from "react-redux";
import { getLanguage } from "@/framework/system/getLanguage";
import { getConnectionType } from "@/framework/system/systemSelectors";
import { type MultiLanguageText, resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { useMotionPause } from "@/platform/accessibility/useMotionPause";
import { os } from "@/platform/device/os";
import { useExclusivePlayback } from "@/platform/media/exclusivePlayback";
import { videoMeta, type YouTubeState, YouTubeVideo, type YouTubeVideoHandle } from "@/platform/media/YouTubeVideo";
import { postponeLock } from "@/src/utils/postponeLock";
import { VideoReport } from "./videoReport";

interface Props {
  videoId: MultiLanguageText | undefined;
  height?: number;
  width?: number;
  /** Called once, when the video first starts. */
  onStart?(): void;
}

export function YoutubePlayerComponent({ videoId, height = 200, width, onStart }: Props) {
  const id = resolveMultiLangStringByLang(videoId, useSelector(getLanguage));
  const connectionType = useSelector(getConnectionType);
  const { isStill } = useMotionPause();
  /**
   * True if the video starts by itself. It mustn't use mobile data then, or talk over a screen reader. Never changes.
   */
  const [autoplay] = useState(os() === "ios" && connectionType === "wifi" && !isStill);
  const [isPlaying, setPlaying] = useState(autoplay);
  useExclusivePlayback(isPlaying, () => setPlaying(false));
  /**
   * True while the video really plays. `isPlaying` is only the command: the video may wait for the network, or refuse
   * to start by itself.
   */
  const [isRunning, setRunning] = useState(false);
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => postponeLock("watching"), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);
  const firstPlay = useRef(true);
  const player = useRef<YouTubeVideoHandle>(null);
  const current = useRef(id);
  current.current = id;

  const [report] = useState(
    () =>
      new VideoReport({
        isAutomatic: autoplay,
        readTitle: async () => (await videoMeta(current.current)).title,
        readTime: () => player.current?.currentTime(),
      }),
  );
  useEffect(() => () => report.end(), [report]);

  const onPlayerStateChange = (state: YouTubeState) => {
    if (firstPlay.current && (state === "unstarted" || state === "playing")) {
      firstPlay.current = false;
      onStart?.();
    }
    if (state === "playing") setPlaying(true);
    if (state === "ended" || state === "paused") setPlaying(false);
    setRunning(state === "playing");
    report.recordState(state);
  };
  return (
    <YouTubeVideo
      ref={player}
      videoId={id}
      play={isPlaying}
      height={height}
      width={width}
      onState={onPlayerStateChange}
    />
  );
}
