// Reads and saves tracks with the operations of the partner feature that stores them.
import { actionRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import type { TrackStateEntry } from "./tracks";

export const readTrack = (trackId: string): TrackStateEntry | undefined =>
  actionRegistry.getActionByName("getTrackState")?.(store.getState(), trackId);

export function saveTrack(trackId: string, { isPaused, progress, duration }: TrackStateEntry): void {
  const action = actionRegistry.getActionByName("setTrackState")?.(trackId, isPaused, progress, duration);
  if (action) store.dispatch(action);
}
