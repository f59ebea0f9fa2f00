// A film of YouTube's, in YouTube's own player.
import { applicationId } from "expo-application";
import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { type LayoutChangeEvent, View } from "react-native";
import YoutubeIframe, { getYoutubeMeta, type YoutubeIframeRef } from "react-native-youtube-iframe";

const STATES = ["unstarted", "playing", "paused", "ended", "buffering"] as const;
export type YouTubeState = (typeof STATES)[number];

export interface YouTubeVideoHandle {
  /** In seconds, as is the other one. */
  currentTime(): Promise<number>;
  duration(): Promise<number>;
}

export interface YouTubeVideoProps {
  ref?: Ref<YouTubeVideoHandle>;
  videoId: string;
  /** Each change starts or pauses the film. In between the customer decides. */
  play: boolean;
  width?: number;
  height?: number;
  onState(state: YouTubeState): void;
  onLayout?(event: LayoutChangeEvent): void;
}

/** YouTube wants to know which app asks. */
const page = { useLocalHTML: true, baseUrlOverride: `https://${applicationId}` };

/** Android's web view posts to the document, and the player's page listens to its window. */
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
  /** The system ends the processes of web views behind other apps, and leaves them white. */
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
        // It becomes part of the page's script.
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
