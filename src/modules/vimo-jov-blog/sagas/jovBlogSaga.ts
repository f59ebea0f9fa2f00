// Fetches the list of articles, and keeps it for a while.
import { call, put, race, select, take } from "typed-redux-saga";
import { FETCH_POLICY_RESPONSE, USER_CHANGE_LOCALE } from "@/framework/actionTypes";
import { getLanguage } from "@/framework/system/getLanguage";
import { serializeError } from "@/net/serializeError";
import { isRecent } from "@/platform/isRecent";
import { latest } from "@/src/utils/guarded";
import * as actions from "../actions/JovBlogActions";
import { getJovBlogLastFetchSuccessTime, getListingApiUrl, getListingCacheExpiresInSeconds } from "../selectors";
import { fetchArticles } from "../services/fetchJovBlogService";

function* isDue() {
  const fetchTime = yield* select(getJovBlogLastFetchSuccessTime);
  const expiry = yield* select(getListingCacheExpiresInSeconds);
  return fetchTime === null || !isRecent(Date.parse(fetchTime), expiry * 1000);
}

function* fetchJovBlog() {
  try {
    if (yield* isDue()) {
      yield* put(actions.fetchJovBlogStarted());
      const articles = yield* call(fetchArticles, yield* select(getListingApiUrl), yield* select(getLanguage));
      yield* put(actions.fetchJovBlogSuccess(articles));
    }
    yield* put({ type: FETCH_POLICY_RESPONSE });
  } catch (error) {
    yield* put(actions.fetchJovBlogFailure(serializeError(error)));
  }
}

/** Drops a list that arrives after a change of language, since it would be in the wrong one. */
function* fetchInLanguage() {
  yield* race([call(fetchJovBlog), take(USER_CHANGE_LOCALE)]);
}

export function* jovBlogSaga() {
  yield* latest(actions.fetchJovBlogRequest, fetchInLanguage);
}
