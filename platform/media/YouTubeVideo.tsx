// Plays a YouTube video in YouTube's own player.
import { applicationId } from "expo-application";
import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { type LayoutChangeEvent, View } from "react-native";
import YoutubeIframe, { getYoutubeMeta, type YoutubeIframeRef } from "react-native-youtube-iframe";

const STATES = ["unstarted", "playing", "paused", "ended", "buffering"] as const;
export type YouTubeState = (typeof STATES)[number];

export interface YouTubeVideoHandle {
  /** In seconds, like `duration`. */
  currentTime(): Promise<number>;
  duration(): Promise<number>;
}

export interface YouTubeVideoProps {
  ref?: Ref<YouTubeVideoHandle>;
  videoId: string;
  /** Each change starts or pauses the video. In between, the customer can do so, too. */
  play: boolean;
  width?: number;
  height?: number;
  onState(state: YouTubeState): void;
  onLayout?(event: LayoutChangeEvent): void;
}

/** YouTube requires an address that identifies the app. */
const page = { useLocalHTML: true, baseUrlOverride: `https://${applicationId}` };

/** Android's web view sends messages to the document, but the player's page listens on the window. */
const webView = {
  injectedJavaScriptBeforeContentLoaded: `document.addEventListener("message", (event) =>
    window.dispatchEvent(new MessageEvent("message", { data: event.data }))); true;`,
};

export function YouTubeVideo({ ref, videoId, play, width, height = 200, onState, onLayout }: YouTubeVideoProps) {
  const player = useRef<YoutubeIframeRef>(null);
  const [players, setPlayers] = useState(1);
  const asked = (question: "getCurrentTime" | "getDuration") =>
    player.current ? player.current[question]() : Promise.reject(new Error("There is no player."));
  useImperativeHandle(ref, () => ({
    currentTime: () => asked("getCurrentTime"),
    duration: () => asked("getDuration"),
  }));

  const change = (next: string) => {
    const state = STATES.find((name) => name === next);
    if (state) onState(state);
  };
  /**
   * The system may end a web view's process while another app is in front. The view would stay white, so it's created
   * again.
   */
  const renew = () => {
    onState("paused");
    setPlayers(players + 1);
  };
  return (
    <View onLayout={onLayout}>
      <YoutubeIframe
        key={players}
        {...page}
        ref={player}
        // The id becomes part of the page's script, so it mustn't contain code.
        videoId={videoId.replace(/[^\w-]/g, "")}
        play={play}
        width={width}
        height={height}
        onChangeState={change}
        webViewProps={{ ...webView, onContentProcessDidTerminate: renew, onRenderProcessGone: renew }}
      />
    </View>
  );
}

export async function videoMeta(videoId: string): Promise<{ title: string }> {
  const { title } = await getYoutubeMeta(encodeURIComponent(videoId));
  return { title: title ?? "" };
}
