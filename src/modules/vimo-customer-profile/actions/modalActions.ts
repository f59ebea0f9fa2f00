// Actions of the pop-ups about the customer's details. The configuration assigns them to the pop-ups' buttons. When a
// button dispatches one, the payload holds the pop-up's texts and its `journeyName`.
import { createAction } from "@reduxjs/toolkit";

const type = (name: string) => `app/vimo-customer-profile/actions/modalAction/${name}`;

interface PopUp {
  journeyName?: string;
}

export const INSURED_MODAL_NOT_SHOW_AGAIN = type("INSURED_MODAL_NOT_SHOW_AGAIN");

export const popupNotShowAgain = createAction<PopUp | undefined>(type("POPUP_NOT_SHOW_AGAIN"));

/** Counts the pop-up as seen once more, as `popupNotShowAgain` does, and then loads the counts again. */
export const popupIncreaseClickCount = createAction<PopUp | undefined>(type("POPUP_INCREASE_CLICK_COUNT"));

/** Sent by a policy's page. `isValid` is true if the customer can change the policy's contact details. */
export const showProfileUpdateReminderPopup = createAction<{ isValid: boolean }>(
  type("SHOW_PROFILE_UPDATE_REMINDER_POPUP"),
);
