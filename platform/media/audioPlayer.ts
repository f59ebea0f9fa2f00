// Plays one sound at a time, also while the customer does other things in the app and while it's locked. The vendor's
// player is evaluated with the first sound. Until then all answers come from here.
import { type AudioPlayer, type AudioStatus, createAudioPlayer, setAudioModeAsync } from "expo-audio";
import { os } from "../device/os";
import { Listeners } from "../listeners";
import { beginAlone } from "./playsAlone";

export interface Track {
  id: string;
  url: string;
  /** Seconds. */
  duration: number;
  title: string;
  artist: string;
}

/** "loading": it will play as soon as there is enough of it. */
export type PlaybackState = "stopped" | "loading" | "playing" | "paused";

interface Sound {
  track: Track;
  player: AudioPlayer;
  /** Play was pressed, and nothing is to be heard yet. */
  isAwaited: boolean;
  isStopped: boolean;
  hasEnded: boolean;
}

let sound: Sound | undefined;
let isSetUp = false;
const listeners = new Listeners<PlaybackState>();

/** Another app's music ends. iPhones play on when the app leaves the screen, and when they are silenced. */
export async function setUp(): Promise<void> {
  const isAndroid = os() === "android";
  // A film leaves an iPhone mixing all sounds, and then the lock screen has no buttons for ours.
  if (isSetUp && isAndroid) return;
  // Android's player itself silences other apps, and gives way to calls: see the package's patch.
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
  if (state === "playing") endAlone = beginAlone(() => halt(false));
  listeners.call(state);
}

function release(): void {
  const player = sound?.player;
  sound = undefined;
  player?.remove();
  // Phones only forget a player that is removed. It would play on until the memory is tidied up.
  player?.release();
}

/** Browsers refuse to play what they haven't got yet. */
function playIfReady(own: Sound): void {
  const { player, isAwaited } = own;
  if (!isAwaited || !player.isLoaded || player.playing) return;
  player.play();
  // Android refuses during a call, and doesn't tell.
  if (os() === "android" && !player.playing) own.isAwaited = false;
}

function follow(own: Sound, { playing, error, didJustFinish }: AudioStatus): void {
  if (own !== sound) return;
  if (didJustFinish) own.hasEnded = true;
  // It can't be had. Who presses play again gets a new attempt.
  if (error) release();
  else if (playing) own.isAwaited = false;
  else playIfReady(own);
  report();
}

/** Takes the place of the one before. */
export async function add(track: Track): Promise<void> {
  await setUp();
  release();
  const player = createAudioPlayer({ uri: track.url });
  const own: Sound = { track, player, isAwaited: false, isStopped: true, hasEnded: false };
  sound = own;
  own.player.addListener("playbackStatusUpdate", (status) => follow(own, status));
  // The lock screen gets the buttons. Without them Android ends the sound after three minutes in the background.
  const { title, artist } = track;
  own.player.setActiveForLockScreen(true, { title, artist }, { showSeekForward: false, showSeekBackward: false });
  report();
}

export async function play(): Promise<void> {
  const own = sound;
  if (!own) return;
  own.isAwaited = true;
  own.isStopped = false;
  // Browsers begin anew by themselves. Phones stay at the end.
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
/** Where it was is known until the next one comes. */
export const stop = async (): Promise<void> => halt(true);

/** Silence, and nothing left to play. */
export async function reset(): Promise<void> {
  release();
  report();
}

export const seekTo = async (seconds: number): Promise<void> => sound?.player.seekTo(seconds);

export const state = async (): Promise<PlaybackState> => stateNow();
export const queue = async (): Promise<readonly Track[]> => (sound ? [sound.track] : []);
export const currentIndex = async (): Promise<number | null> => (sound ? 0 : null);
/** Seconds. */
export const position = async (): Promise<number> => sound?.player.currentTime || 0;
/** Seconds, and 0 until it's known. */
export const duration = async (): Promise<number> => sound?.player.duration || 0;

export const onState = (handler: (state: PlaybackState) => void): (() => void) => listeners.add(handler);
