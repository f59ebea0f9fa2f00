// Runs the player commands of a partner's page, and reports the playback position to the page.

import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import { getIsLogin } from "@/net/auth/authSelectors";
import { markHandled } from "@/platform/markHandled";
import * as player from "@/platform/media/audioPlayer";
import { readTrack, saveTrack } from "./storedTracks";

const REPORT_MS = 1000;
const PREFIX = "@VIMO_MOBILE/";
const NO_SEEK = -1;

type Post = (message: { action: string; payload?: object }) => void;

const textOf = (value: unknown): string => (typeof value === "string" || typeof value === "number" ? `${value}` : "");

/** A track without a duration gets NaN, so that it never counts as finished. */
function readMetadata(payload: unknown): player.Track {
  const { id, src, duration, title, artist } = Object(payload) as Record<string, unknown>;
  const language = getLanguage(store.getState());
  return {
    id: `${textOf(id) || textOf(src)}-${language}`,
    url: textOf(src),
    duration: typeof duration === "number" ? duration : Number.NaN,
    title: textOf(title),
    artist: textOf(artist),
  };
}

async function currentTrack(): Promise<player.Track | undefined> {
  const [index, queue] = await Promise.all([player.currentIndex(), player.queue()]);
  return index === null ? undefined : queue[index];
}

export class AudioRemote {
  /** The track that the page shows. */
  track?: player.Track;
  /** The position at which the track continues, in seconds, or `NO_SEEK`. */
  seekTo = NO_SEEK;
  shouldUpdateAudioProgress = false;

  /** Counts the page's commands. While one waits for the player, a later one may replace it. */
  #command = 0;
  #timer?: ReturnType<typeof setInterval>;
  #endRecovery?: () => void;
  #hasCustomer = false;

  constructor(private readonly post: Post) {}

  begin(): void {
    this.#hasCustomer = getIsLogin(store.getState());
    this.#timer = setInterval(() => markHandled(this.updateAudioProgress()), REPORT_MS);
  }

  /**
   * Called when the page unmounts. The player continues, unless the customer has signed out: the page may have started
   * a sound during the sign-out.
   */
  end(): void {
    this.#stopReports();
    if (this.#hasCustomer && !getIsLogin(store.getState())) this.#silence();
  }

  #stopReports(): void {
    clearInterval(this.#timer);
    this.#endRecovery?.();
  }

  #silence(): void {
    this.#command += 1;
    markHandled(this.resetTrackPlayer());
  }

  handle(message: unknown): void {
    const { action, payload } = Object(message) as { action?: unknown; payload?: unknown };
    if (typeof action !== "string" || !action.startsWith(PREFIX)) return;
    const name = action.slice(PREFIX.length);
    // Doesn't count as a command, since pages may repeat it while the track starts.
    if (name === "AUDIO_ON_METADATA_LOADED") this.#load(readMetadata(payload));
    const command = this.#commands.get(name);
    if (!command) return;
    this.#command += 1;
    markHandled(command());
  }

  #commands = new Map<string, () => Promise<void>>([
    ["PLAY_AUDIO", () => this.#play()],
    ["PAUSE_AUDIO", () => player.pause()],
    ["STOP_AUDIO", () => player.stop()],
    ["DESTROY_AUDIO", () => this.resetTrackPlayer()],
  ]);

  #load(track: player.Track): void {
    this.shouldUpdateAudioProgress = true;
    const saved = readTrack(track.id);
    if (saved) this.onTrackRecovered(track.id, saved.progress);
    this.track = track;
    this.seekTo = saved?.progress ?? NO_SEEK;
  }

  onTrackRecovered(trackId: string, progress: number): void {
    this.post({ action: `${PREFIX}AUDIO_ON_STATE_UPDATED`, payload: { trackId, progress, isPaused: true } });
  }

  async #play(): Promise<void> {
    const { track } = this;
    if (!track) return;
    const command = this.#command;
    await player.setUp();
    const [position, current] = await Promise.all([player.position(), currentTrack()]);
    if (command !== this.#command) return;

    const isCurrent = current?.id === track.id;
    if (isCurrent && position < track.duration) {
      await player.play();
      this.shouldUpdateAudioProgress = true;
      return;
    }
    const hasFinished = isCurrent && position >= track.duration;
    const saved = hasFinished ? undefined : readTrack(track.id);
    await this.resetTrackPlayer();
    await player.add(track);
    if (hasFinished) this.seekTo = NO_SEEK;
    if (saved) this.recoverTrackProgress(saved.progress);
    if (command === this.#command) await player.play();
    if (this.seekTo < 0) this.shouldUpdateAudioProgress = true;
  }

  /** Continues the track at `progress` as soon as it plays. Until then, the page receives no other position. */
  recoverTrackProgress(progress: number): void {
    this.shouldUpdateAudioProgress = false;
    this.#endRecovery?.();
    const seek = async () => {
      await player.seekTo(progress);
      this.shouldUpdateAudioProgress = true;
      this.seekTo = NO_SEEK;
    };
    const end = player.onState((state) => {
      if (state !== "playing" || !this.track) return;
      end();
      markHandled(seek());
    });
    this.#endRecovery = end;
  }

  /** Ends the current track, even if another page started it. The saved position of this page's track stays. */
  async resetTrackPlayer(): Promise<void> {
    this.shouldUpdateAudioProgress = false;
    const [queue, state] = await Promise.all([player.queue(), player.state()]);
    if (state === "playing") await player.stop();
    if (queue.length > 0) await player.reset();
    const saved = this.track && readTrack(this.track.id);
    if (this.track && saved) saveTrack(this.track.id, { ...saved, isPaused: state !== "playing" });
  }

  /** Called by the close button, which also ends the sound. The back button doesn't. */
  cleanUp(): void {
    this.#stopReports();
    this.#silence();
  }

  async updateAudioProgress(): Promise<void> {
    const { track } = this;
    if (!this.shouldUpdateAudioProgress || !track) return;
    const [current, progress, state] = await Promise.all([currentTrack(), player.position(), player.state()]);
    if (current?.id !== track.id) this.post({ action: `${PREFIX}AUDIO_REMOTE_PAUSE` });
    else if (progress >= track.duration) this.post({ action: `${PREFIX}AUDIO_ON_ENDED` });
    else {
      const isPaused = state === "paused" || state === "stopped";
      this.post({ action: `${PREFIX}AUDIO_ON_PROGRESS`, payload: { progress, isPaused } });
    }
  }
}
