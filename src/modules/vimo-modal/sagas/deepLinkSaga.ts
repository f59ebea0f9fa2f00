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
  // Under the app's own looks, anybody's text would count as the insurer's.
  const isForged = isAnonymous(origin);
  if (!isForged && (yield* call(showModal, query, { origin }))) {
    yield* put(actions.showModalSuccess(query));
    return;
  }
  yield* put(actions.showModalFailure(query));
  if (isForged) return;
  // Nobody will ever end it, and the pop-ups behind it would wait.
  const { journeyName } = modalTexts(query);
  if (journeyName) yield* call(() => homePagePopUpRegistry.setJourneyEnded(journeyName));
}

function* showModalOfTemplate({ payload }: ReturnType<typeof actions.deepLinkToShowModalWithTemplate>) {
  const { origin } = payload;
  const { query } = deepLinkParse(payload.url);
  const template = yield* select(getModalTemplate, modalTexts(query).templateId ?? "");
  if (!template) return;
  if (!isAnonymous(origin)) yield* openConfiguredLink(template, payload, query);
  // The places for his words stay empty, so nothing of his is left in it.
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
