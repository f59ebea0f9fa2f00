// What comes first after every launch, once the saved state is there.
import { put, select } from "typed-redux-saga";
import { APP_INIT_DONE } from "@/framework/actionTypes";
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import { appStart } from "@/framework/system/appActions";
import { getLanguage } from "@/framework/system/systemConfigSelectors";
import { getAppInitDone } from "@/framework/system/systemSelectors";
import { I18n } from "@/framework/texts";
import { os } from "@/platform/os";

function* languageInit() {
  I18n.locale = (yield* select(getLanguage)) || globalAppConfigs().deviceLanguage;
}

export function* appInit() {
  // iOS asks again whenever the app comes back. Android launches it anew in a process that lives on.
  if (os() === "ios" && (yield* select(getAppInitDone))) return;
  yield* languageInit();
  yield* put(appStart());
  yield* put({ type: APP_INIT_DONE });
}
