import { store } from "@/framework/store/storeIndex";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { getErrorSupportDeeplink } from "./selectors";

/** For who asks about a policy that the app can't show. */
export const openSupport = () => openIfPossible(deepLinkFormat(getErrorSupportDeeplink(store.getState())));
