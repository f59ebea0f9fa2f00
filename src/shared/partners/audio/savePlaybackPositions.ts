// Saves the playback position of sounds, so that the customer can continue there later. Stops polling the player while
// it has no track.
import { buffers, type EventChannel, eventChannel } from "redux-saga";
import { call, delay, fork, take } from "typed-redux-saga";
import * as player from "@/platform/media/audioPlayer";
import { saveTrack } from "./storedTracks";

const TICK_MS = 500;
/** In seconds. A track that is this close to its end counts as finished, and starts from the beginning next time. */
const END_MARGIN = 0.05;

/** Resolves with false if the player has no track. */
async function updateAudioProgress(): Promise<boolean> {
  const [index, queue, position, state, duration] = await Promise.all([
    player.currentIndex(),
    player.queue(),
    player.position(),
    player.state(),
    player.duration(),
  ]);
  const track = index === null ? undefined : queue[index];
  if (!track) return false;
  // While a track loads, its duration or position is 0. Saving that would overwrite the position to continue from.
  if (duration > 0 && position > 0) {
    const hasFinished = position >= duration - END_MARGIN;
    const progress = hasFinished ? 0 : position;
    saveTrack(track.id, { isPaused: hasFinished || state !== "playing", progress, duration });
  }
  return true;
}

/** Ends a sound that was still playing while the app was locked, and saves its position. */
async function endAudio(): Promise<void> {
  const state = await player.state();
  if (state !== "playing" && state !== "loading") return;
  await player.pause();
  await updateAudioProgress();
  await player.reset();
}

/** Resolves with true if the player has a track, or if it fails and must be asked again. */
const hasTrack = () => updateAudioProgress().catch(() => true);

const playbackStates = () => eventChannel<player.PlaybackState>((emit) => player.onState(emit), buffers.sliding(1));

function* savePositions(states: EventChannel<player.PlaybackState>) {
  for (;;) {
    while (yield* call(hasTrack)) yield* delay(TICK_MS);
    yield* take(states);
  }
}

export function* savePlaybackPositions() {
  yield* call(endAudio);
  const states = playbackStates();
  const work = yield* fork(savePositions, states);
  try {
    // Waits until the session ends. `states` doesn't end with it, and would keep the whole session in memory.
    yield* take(() => false);
  } finally {
    work.cancel();
    states.close();
  }
}
