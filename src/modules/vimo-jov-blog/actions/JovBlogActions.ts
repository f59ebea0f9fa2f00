import { createAction } from "@reduxjs/toolkit";
import type { PlainFailure } from "@/net/plainFailure";
import type { JovBlogArticle } from "@/src/shared/articles/types";

const type = (name: string) => `app/vimo-jov-blog/actions/JovBlogActions/${name}`;

/** Brings the list, unless the one that's there is new enough. */
const FETCH_JOV_BLOG_REQUEST = type("FETCH_JOV_BLOG_REQUEST");
export const fetchJovBlogRequest = createAction(FETCH_JOV_BLOG_REQUEST);

const FETCH_JOV_BLOG_STARTED = type("FETCH_JOV_BLOG_STARTED");
export const fetchJovBlogStarted = createAction(FETCH_JOV_BLOG_STARTED);

const FETCH_JOV_BLOG_SUCCESS = type("FETCH_JOV_BLOG_SUCCESS");
export const fetchJovBlogSuccess = createAction(
  FETCH_JOV_BLOG_SUCCESS,
  // The time comes along, so that the reducer gives the same for the same action.
  (payload: readonly JovBlogArticle[]) => ({ payload, meta: { time: Date.now() } }),
);

const FETCH_JOV_BLOG_FAILURE = type("FETCH_JOV_BLOG_FAILURE");
export const fetchJovBlogFailure = createAction<PlainFailure>(FETCH_JOV_BLOG_FAILURE);
