import { mapValues } from "es-toolkit/object/mapValues";
import { call, put, select } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { homePagePopUpRegistry } from "@/framework/registries";
import { isAnonymous } from "@/net/linkOrigins";
import { modalTexts } from "@/src/shared/messages/modals/modalTexts";
import { showModal } from "@/src/shared/messages/modals/showModal";
import { latest } from "@/src/utils/guarded";
import { openConfiguredLink } from "@/src/utils/openConfiguredLink";
import * as actions from "../actions/deepLinkActions";
import { getModalTemplate } from "../selectors";

function* showModalOfLink({ payload: { url, origin } }: ReturnType<typeof actions.deepLinkToShowModal>) {
  const { query } = deepLinkParse(url);
  // The overlay looks like the app's own. So never show a text in it that anybody could have written.
  const isForged = isAnonymous(origin);
  if (!isForged && (yield* call(showModal, query, { origin }))) {
    yield* put(actions.showModalSuccess(query));
    return;
  }
  yield* put(actions.showModalFailure(query));
  if (isForged) return;
  // No overlay has opened that could end the pop-up's turn. So end it here, or the next pop-ups would never open.
  const { journeyName } = modalTexts(query);
  if (journeyName) yield* call(() => homePagePopUpRegistry.setJourneyEnded(journeyName));
}

function* showModalOfTemplate({ payload }: ReturnType<typeof actions.deepLinkToShowModalWithTemplate>) {
  const { origin } = payload;
  const { query } = deepLinkParse(payload.url);
  const template = yield* select(getModalTemplate, modalTexts(query).templateId ?? "");
  if (!template) return;
  if (!isAnonymous(origin)) yield* openConfiguredLink(template, payload, query);
  // Anybody may have written the link, so all placeholders stay empty, and nothing from the link is shown.
  else
    yield* openConfiguredLink(
      template,
      { url: "", origin },
      mapValues(query, () => ""),
    );
}

export function* deepLinkSaga() {
  yield* latest(actions.deepLinkToShowModal, showModalOfLink);
  yield* latest(actions.deepLinkToShowModalWithTemplate, showModalOfTemplate);
}
