// What the pop-ups about the customer's details do. The server's templates name these types for their buttons, and the
// pop-up's own texts come along.
import { createAction } from "@reduxjs/toolkit";

const type = (name: string) => `app/vimo-customer-profile/actions/modalAction/${name}`;

interface PopUp {
  journeyName?: string;
}

export const INSURED_MODAL_NOT_SHOW_AGAIN = type("INSURED_MODAL_NOT_SHOW_AGAIN");

export const popupNotShowAgain = createAction<PopUp | undefined>(type("POPUP_NOT_SHOW_AGAIN"));

/** It was seen once more. */
export const popupIncreaseClickCount = createAction<PopUp | undefined>(type("POPUP_INCREASE_CLICK_COUNT"));

/** The customer looks at a policy. Its contact details can be changed or not. */
export const showProfileUpdateReminderPopup = createAction<{ isValid: boolean }>(
  type("SHOW_PROFILE_UPDATE_REMINDER_POPUP"),
);
