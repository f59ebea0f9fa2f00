// Holds whether the customer has unlocked the app by PIN, face or finger. Their features and screens may only load while
// `unlocked` is true.
import { createReducer } from "@reduxjs/toolkit";
import { APP_INIT, APP_START, PASSCODE_NOT_PASS, PRE_SIGN_OUT_START } from "@/framework/actionTypes";
import type { LockState } from "@/framework/system/types";
import { localAuthPasscodeSuccess } from "@/src/shared/identity/actions/authActions";

const locked: LockState = { unlocked: false };
const LOCKS = [APP_INIT, APP_START, PASSCODE_NOT_PASS, PRE_SIGN_OUT_START];

export const lockReducer = createReducer(locked, (builder) => {
  builder.addCase(localAuthPasscodeSuccess, () => ({ unlocked: true }));
  for (const type of LOCKS) builder.addCase(type, () => locked);
});
