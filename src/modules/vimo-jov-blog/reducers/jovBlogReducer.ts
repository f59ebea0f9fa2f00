import { createReducer } from "@reduxjs/toolkit";
import dayjs from "dayjs";
import { USER_CHANGE_LOCALE } from "@/framework/actionTypes";
import type { FetchedJovBlog, JovBlogState } from "@/src/shared/articles/types";
import { fetchJovBlogFailure, fetchJovBlogStarted, fetchJovBlogSuccess } from "../actions/JovBlogActions";

const JovBlogInitialState: JovBlogState = {
  fetchJovBlog: { error: {}, data: [], isLoading: false, lastFetchSuccessTime: null },
};

const withChange = ({ fetchJovBlog }: JovBlogState, change: Partial<FetchedJovBlog>): JovBlogState => ({
  fetchJovBlog: { ...fetchJovBlog, ...change },
});

export const jovBlogReducer = createReducer(JovBlogInitialState, (builder) => {
  builder
    .addCase(USER_CHANGE_LOCALE, () => JovBlogInitialState)
    .addCase(fetchJovBlogStarted, (state) => withChange(state, { error: {}, data: [], isLoading: true }))
    .addCase(fetchJovBlogSuccess, (state, { payload: data, meta }) => {
      // An empty list isn't stored, so that the next request fetches again.
      if (data.length === 0) return state;
      const lastFetchSuccessTime = dayjs(meta.time).format("YYYY-MM-DDTHH:mm:ss.SSSZ");
      return withChange(state, { error: {}, data, isLoading: false, lastFetchSuccessTime });
    })
    .addCase(fetchJovBlogFailure, (state, { payload: error }) => withChange(state, { error, isLoading: false }));
});
