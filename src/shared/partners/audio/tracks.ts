// Stores how far the customer has listened to each track. If two partners have sounds, the one that was loaded last
// stores the tracks of both.
import { createAction, createReducer } from "@reduxjs/toolkit";
import { isEqual } from "es-toolkit/predicate/isEqual";
import { emptyRecord } from "@/framework/empty";
import type { Action, RootState as AppState } from "@/framework/state";

export interface TrackStateEntry {
  /** In seconds. 0 for a finished track. */
  progress: number;
  duration: number;
  isPaused: boolean;
}

type Tracks = Readonly<Record<string, TrackStateEntry>>;

declare module "@/framework/state" {
  interface NamedOperations {
    getTrackState(state: AppState, trackId: string): TrackStateEntry | undefined;
    /** Returns the action that saves a track's state. */
    setTrackState(trackId: string, isPaused: boolean, progress: number, duration: number): Action;
  }
}

const tracksInitState: Tracks = {};

export function createTrackState(moduleName: string) {
  const SET_TRACK_STATE = `app/${moduleName}/actions/trackPlayerActions/SET_TRACKS_TRACK_STATE`;
  const setTrackState = createAction(
    SET_TRACK_STATE,
    (trackId: string, isPaused: boolean, progress: number, duration: number) => ({
      payload: { trackId, isPaused, progress, duration },
    }),
  );
  const tracksReducer = createReducer(tracksInitState, (builder) => {
    builder.addCase(setTrackState, (tracks, { payload }) => {
      const { trackId, ...entry } = payload ?? {};
      // Keeps the state object if nothing has changed, since a paused track is saved twice a second.
      return !trackId || isEqual(tracks[trackId], entry) ? tracks : { ...tracks, [trackId]: entry };
    });
  });
  const getTrackState = (state: AppState, trackId: string): TrackStateEntry | undefined => {
    const tracks = (state as Record<string, { tracks?: Tracks } | undefined>)[moduleName]?.tracks ?? emptyRecord;
    return Object.hasOwn(tracks, trackId) ? (tracks as Tracks)[trackId] : undefined;
  };
  return { tracksReducer, getTrackState, setTrackState };
}
