import { createSelector } from "@reduxjs/toolkit";
import { emptyList, emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { transformJovBlog } from "@/src/shared/articles/transformJovBlog";
import type { FetchedJovBlog, JovBlogArticle, JovBlogConfig } from "@/src/shared/articles/types";

const config = (state: RootState): JovBlogConfig => state["vimo-jov-blog"]?.config ?? emptyRecord;
const fetched = (state: RootState): Partial<FetchedJovBlog> =>
  state["vimo-jov-blog"]?.jovBlog?.fetchJovBlog ?? emptyRecord;

export const getListingApiUrl = (state: RootState): string => config(state).listingApiUrl ?? "";
export const getListingCacheExpiresInSeconds = (state: RootState): number =>
  config(state).listingCacheExpiresInSeconds ?? 1800;
export const getCategoryLabels = (state: RootState) => config(state).categoryLabels ?? emptyRecord;
export const getDetailsDeepLink = (state: RootState) => config(state).detailsDeepLink ?? emptyRecord;
export const getListingDeepLink = (state: RootState) => config(state).listingDeepLink ?? emptyRecord;

export const getHomeComponentPriority = (state: RootState): number => config(state).homeComponent?.priority ?? 300;
export const getHomeComponentCurveBg = (state: RootState): boolean => config(state).homeComponent?.curveBg ?? true;

export const getJovBlogError = (state: RootState): object => fetched(state).error ?? emptyRecord;
export const getAllJovBlogData = (state: RootState): readonly JovBlogArticle[] => fetched(state).data ?? emptyList;
export const getJovBlogIsLoading = (state: RootState): boolean => fetched(state).isLoading ?? false;
export const getJovBlogLastFetchSuccessTime = (state: RootState): string | null =>
  fetched(state).lastFetchSuccessTime ?? null;

/** Returns the articles as cards, without press handlers. */
export const getJovBlogDataForHome = createSelector([getAllJovBlogData], (articles) => transformJovBlog(articles));
