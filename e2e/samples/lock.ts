import type { AnyReducer } from "@/framework/state";
import { refreshTokenSuccess } from "@/net/auth/tokenActions";
import { lockReducer } from "@/src/modules/main/reducers/lockReducer";

/** The samples have no passcode, so signing in unlocks the app. Web pages would know no customer otherwise. */
export const sampleLock: AnyReducer = (state, action) =>
  refreshTokenSuccess.match(action) ? { unlocked: true } : lockReducer(state, action);
