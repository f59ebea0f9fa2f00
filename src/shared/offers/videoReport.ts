// Reports a video to analytics: how it was started, and each change of the player's state.

import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { ScreenIdStack } from "@/framework/navigation/screenIdStack";
import { store } from "@/framework/store/storeIndex";
import { markHandled } from "@/platform/markHandled";
import type { YouTubeState } from "@/platform/media/YouTubeVideo";
import { trackPlayVideo, trackWatchVideoProgress } from "@/src/shared/analytics/actions/analyticsEvents";

/**
 * In ms. A player that starts or jumps changes its state several times. Only the last state within this time is
 * reported.
 */
const BURST_MS = 100;

const labels: Partial<Record<YouTubeState, string>> = {
  playing: "Play",
  paused: "Pause",
  ended: "Pause",
  buffering: "Buffering",
};

function report(event: string, eventCategory: string, parts: readonly unknown[], eventLabel: string): void {
  const payload = { event, eventCategory, eventAction: parts.join(" - "), eventLabel };
  store.dispatch({ type: GOOGLE_ANALYTICS_EVENTS, payload });
}

function triggerVideoPlayGaEvent(method = "", title = ""): void {
  const screen = ScreenIdStack.getCurrentScreenId();
  report("playVideo", "video play", [method, title], screen);
  trackPlayVideo(method, title, screen);
}

function triggerVideoStateChangeGaEvent(action = "", title = "", time = 0): void {
  const screen = ScreenIdStack.getCurrentScreenId();
  report("watchVideo", "video", [action, title, time], screen);
  trackWatchVideoProgress(action, title, String(time), screen);
}

interface Video {
  /** True if the video starts by itself. */
  isAutomatic: boolean;
  readTitle(): Promise<string>;
  readTime(): Promise<number> | undefined;
}

export class VideoReport {
  private latest: YouTubeState | undefined;
  private timer: ReturnType<typeof setTimeout> | undefined;
  private title: string | undefined;
  private hasPlayed = false;
  private hasEnded = false;

  constructor(private readonly video: Video) {}

  recordState(state: YouTubeState): void {
    this.latest = state;
    this.timer ??= setTimeout(() => {
      this.timer = undefined;
      if (this.latest) markHandled(this.reportState(this.latest));
    }, BURST_MS);
  }

  /** Called when the video is gone. A later report would name another screen. */
  end(): void {
    this.hasEnded = true;
    clearTimeout(this.timer);
  }

  /** If the title can't be loaded, nothing is reported, and the next change tries again. */
  private async reportState(state: YouTubeState): Promise<void> {
    this.title ??= await this.video.readTitle();
    const time = await this.video.readTime();
    const label = labels[state];
    if (!label || this.hasEnded) return;
    if (state === "playing") triggerVideoPlayGaEvent(this.nextMethod(), this.title);
    triggerVideoStateChangeGaEvent(label, this.title, time);
  }

  private nextMethod(): string {
    const isAutoPlay = this.video.isAutomatic && !this.hasPlayed;
    this.hasPlayed = true;
    return isAutoPlay ? "auto play" : "manual play";
  }
}
