// Keeps the place in what the customer listens to, so that he can go on there. While there is nothing to hear, nobody
// asks the player.
import { buffers, type EventChannel, eventChannel } from "redux-saga";
import { call, delay, fork, take } from "typed-redux-saga";
import * as player from "@/platform/media/audioPlayer";
import { saveTrack } from "./storedTracks";

const TICK = 500;
/** So close to its end a track has finished, and begins anew next time. */
const END = 0.05;

/** False when the player holds no track. */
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
  // While it loads, its length isn't known, and until it plays it stands at the beginning: its place would be lost.
  if (duration > 0 && position > 0) {
    const hasFinished = position >= duration - END;
    const progress = hasFinished ? 0 : position;
    saveTrack(track.id, { isPaused: hasFinished || state !== "playing", progress, duration });
  }
  return true;
}

/** What played on behind the lock ends when the customer is back. */
async function endAudio(): Promise<void> {
  const state = await player.state();
  if (state !== "playing" && state !== "loading") return;
  await player.pause();
  await updateAudioProgress();
  await player.reset();
}

/** A player that fails to answer is asked again. */
const hasTrack = () => updateAudioProgress().catch(() => true);

const playbackStates = () => eventChannel<player.PlaybackState>((emit) => player.onState(emit), buffers.sliding(1));

function* keepPlaces(states: EventChannel<player.PlaybackState>) {
  for (;;) {
    while (yield* call(hasTrack)) yield* delay(TICK);
    yield* take(states);
  }
}

export function* trackPlayerController() {
  yield* call(endAudio);
  const states = playbackStates();
  const work = yield* fork(keepPlaces, states);
  try {
    // The player doesn't tell when the session ends. It would hold on to all of it.
    yield* take(() => false);
  } finally {
    work.cancel();
    states.close();
  }
}
