// Plays one sound at a time. It plays on while the customer uses other parts of the app, and while the app is locked.
// The package's player loads with the first sound. Until then, this file answers all calls itself.
import { type AudioPlayer, type AudioStatus, createAudioPlayer, setAudioModeAsync } from "expo-audio";
import { os } from "../device/os";
import { Listeners } from "../listeners";
import { startExclusivePlayback } from "./exclusivePlayback";

export interface Track {
  id: string;
  url: string;
  /** In seconds. */
  duration: number;
  title: string;
  artist: string;
}

/** "loading": plays as soon as enough data has arrived. */
export type PlaybackState = "stopped" | "loading" | "playing" | "paused";

interface Sound {
  track: Track;
  player: AudioPlayer;
  /** The customer has pressed play, but the sound hasn't begun yet. */
  isAwaited: boolean;
  isStopped: boolean;
  hasEnded: boolean;
}

let sound: Sound | undefined;
let isSetUp = false;
const listeners = new Listeners<PlaybackState>();

/**
 * Lets sounds play on while the app is in the background. iOS: they also play in silent mode, and stop the music of
 * other apps.
 */
export async function setUp(): Promise<void> {
  const isAndroid = os() === "android";
  // iOS: each video switches back to mixing with other apps' sounds, and then the lock screen has no buttons for ours.
  // So this runs before every sound.
  if (isSetUp && isAndroid) return;
  // Android's player silences other apps by itself, and pauses for calls: see the package's patch.
  const interruptionMode = isAndroid ? "mixWithOthers" : "doNotMix";
  await setAudioModeAsync({ playsInSilentMode: true, shouldPlayInBackground: true, interruptionMode });
  isSetUp = true;
}

function stateNow(): PlaybackState {
  if (!sound) return "stopped";
  if (sound.player.playing) return "playing";
  if (sound.isAwaited) return "loading";
  return sound.isStopped ? "stopped" : "paused";
}

let latest: PlaybackState = "stopped";
let endAlone = () => {};
function report(): void {
  const state = stateNow();
  if (state === latest) return;
  latest = state;
  endAlone();
  if (state === "playing") endAlone = startExclusivePlayback(() => halt(false));
  listeners.call(state);
}

function release(): void {
  const player = sound?.player;
  sound = undefined;
  player?.remove();
  // On phones, a player that was only removed plays on until the garbage collection.
  player?.release();
}

/** Waits until the sound has loaded, because browsers refuse to play it before. */
function playIfReady(own: Sound): void {
  const { player, isAwaited } = own;
  if (!isAwaited || !player.isLoaded || player.playing) return;
  player.play();
  // Android refuses to play during a call, and reports no error.
  if (os() === "android" && !player.playing) own.isAwaited = false;
}

function follow(own: Sound, { playing, error, didJustFinish }: AudioStatus): void {
  if (own !== sound) return;
  if (didJustFinish) own.hasEnded = true;
  // The sound couldn't be loaded. Without a player, the next press on play can try again.
  if (error) release();
  else if (playing) own.isAwaited = false;
  else playIfReady(own);
  report();
}

/** Replaces the previous sound. */
export async function add(track: Track): Promise<void> {
  await setUp();
  release();
  const player = createAudioPlayer({ uri: track.url });
  const own: Sound = { track, player, isAwaited: false, isStopped: true, hasEnded: false };
  sound = own;
  own.player.addListener("playbackStatusUpdate", (status) => follow(own, status));
  // Shows buttons on the lock screen. Without them, Android ends the sound after three minutes in the background.
  const { title, artist } = track;
  own.player.setActiveForLockScreen(true, { title, artist }, { showSeekForward: false, showSeekBackward: false });
  report();
}

export async function play(): Promise<void> {
  const own = sound;
  if (!own) return;
  own.isAwaited = true;
  own.isStopped = false;
  // Browsers begin again by themselves. Phones stay at the end.
  if (own.hasEnded) await own.player.seekTo(0);
  own.hasEnded = false;
  if (own === sound) playIfReady(own);
  report();
}

function halt(isStopped: boolean): void {
  if (!sound) return;
  sound.isAwaited = false;
  sound.isStopped = isStopped;
  sound.player.pause();
  report();
}

export const pause = async (): Promise<void> => halt(false);
/** Keeps the position until the next sound is added. */
export const stop = async (): Promise<void> => halt(true);

/** Stops the sound and removes it. */
export async function reset(): Promise<void> {
  release();
  report();
}

export const seekTo = async (seconds: number): Promise<void> => sound?.player.seekTo(seconds);

export const state = async (): Promise<PlaybackState> => stateNow();
export const queue = async (): Promise<readonly Track[]> => (sound ? [sound.track] : []);
export const currentIndex = async (): Promise<number | null> => (sound ? 0 : null);
/** In seconds. */
export const position = async (): Promise<number> => sound?.player.currentTime || 0;
/** In seconds. 0 until it's known. */
export const duration = async (): Promise<number> => sound?.player.duration || 0;

export const onState = (handler: (state: PlaybackState) => void): (() => void) => listeners.add(handler);
