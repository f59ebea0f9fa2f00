// Actions that open the tracker's pop-ups.
import { createAction } from "@reduxjs/toolkit";
import type { IntroModalConfig, TrackerDevice } from "@/src/shared/tracker/types";

const type = (name: string) => `app/aktivo-onboarding/actions/modalAction/${name}`;

/** Asks if the partner may have the customer's data. `componentId` is the tutorial, which closes first. */
export const showThirdPartyPopup = createAction<{ device: TrackerDevice; componentId?: string }>(
  type("SHOW_THIRD_PARTY_POPUP"),
);
export const showIntroModal = createAction(
  type("SHOW_INTRO_MODAL"),
  (payload: { modalConfig?: IntroModalConfig } = {}) => ({ payload }),
);
export const showTrackerConnectionFailPopup = createAction(type("SHOW_TRACKER_CONNECTION_FAIL_POPUP"));
export const showTrackerConnectionSuccessPopup = createAction(type("SHOW_TRACKER_CONNECTION_SUCCESS_POPUP"));
