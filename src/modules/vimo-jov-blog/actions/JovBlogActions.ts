import { createAction } from "@reduxjs/toolkit";
import type { SerializedError } from "@/net/serializeError";
import type { JovBlogArticle } from "@/src/shared/articles/types";

const type = (name: string) => `app/vimo-jov-blog/actions/JovBlogActions/${name}`;

/** Fetches the list of articles, unless the current one is recent enough. */
export const fetchJovBlogRequest = createAction(type("FETCH_JOV_BLOG_REQUEST"));

export const fetchJovBlogStarted = createAction(type("FETCH_JOV_BLOG_STARTED"));

export const fetchJovBlogSuccess = createAction(
  type("FETCH_JOV_BLOG_SUCCESS"),
  // The action contains the time, so that the reducer always returns the same for the same action.
  (payload: readonly JovBlogArticle[]) => ({ payload, meta: { time: Date.now() } }),
);

export const fetchJovBlogFailure = createAction<SerializedError>(type("FETCH_JOV_BLOG_FAILURE"));
