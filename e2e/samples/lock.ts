import type { AnyReducer } from "@/framework/state";
import { refreshTokenSuccess } from "@/net/auth/tokenActions";
import { lockReducer } from "@/src/modules/main/reducers/lockReducer";

/** Unlocks the app at the sign-in, since the samples have no PIN. In a locked app, web pages get no customer data. */
export const sampleLock: AnyReducer = (state, action) =>
  refreshTokenSuccess.match(action) ? { unlocked: true } : lockReducer(state, action);
