// The headless CMS: banners, quick links, tutorials and more. Its cache survives restarts.
import { createClient, filter } from "@prismicio/client";
import { createAsyncStoragePersister } from "@tanstack/query-async-storage-persister";
import { QueryClient, useQuery } from "@tanstack/react-query";
import {
  persistQueryClient,
  persistQueryClientSave,
  persistQueryClientSubscribe,
} from "@tanstack/react-query-persist-client";
import { buildSetting } from "../device/buildSettings";
import { request } from "../http/http";
import { isRecent } from "../isRecent";
import { markHandled } from "../markHandled";
import { onReset, recordCall } from "../simulator";
import * as plainStore from "../storage/plainStore";

/** The fields depend on the document's type. Any of them may be missing. */
export interface ContentDocument<Data = Record<string, unknown>> {
  id: string;
  uid: string | null;
  tags: string[];
  data: Data;
}

export interface OfferDocument extends ContentDocument {
  my_privileges_tabs?: unknown;
}

/** The insurer's contacts. */
export interface SupportRecord {
  slices?: { primary?: { title?: string }; items?: Record<string, string | undefined>[] }[];
}

export interface QueryOptions {
  /** In ms. A stored result that is younger than this isn't requested again. */
  staleTime?: number;
  /** In ms. Unused results are deleted after this time. */
  cacheTime?: number;
}

export interface LiveResult<T> {
  data?: T;
  isLoading: boolean;
  /** True if the request has failed and there is no earlier result to show. */
  isError: boolean;
  refetch(): Promise<unknown>;
}

export interface Query<T> {
  /** Rejects with the client's error. */
  call(options?: QueryOptions): Promise<T>;
  /** For screens: requests new content when the parameters change, and renders again when the content does. */
  useHook(options?: QueryOptions): LiveResult<T>;
}

const STORAGE_KEY = "prismic-api-client";
const MAX_AGE_MS = 7 * 24 * 60 * 60 * 1000;

function createCache() {
  const queryClient = new QueryClient({
    // Without a network, queries fail like all other requests, instead of waiting for it.
    defaultOptions: { queries: { retry: 1, gcTime: MAX_AGE_MS, networkMode: "always", refetchOnWindowFocus: false } },
  });
  const storage = { getItem: plainStore.get, setItem: plainStore.set, removeItem: plainStore.remove };
  const persister = createAsyncStoragePersister({ storage, key: STORAGE_KEY });
  const [stop, restored] = persistQueryClient({
    queryClient,
    persister,
    maxAge: MAX_AGE_MS,
    // `gcTime` starts again at each launch, so unused results would never be deleted.
    dehydrateOptions: {
      shouldDehydrateQuery: ({ state }) => state.status === "success" && isRecent(state.dataUpdatedAt, MAX_AGE_MS),
    },
  });
  return { queryClient, persister, stop, restored: markHandled(restored) };
}

/** Android's own requests have no time limit, and the customer may be looking at a spinner meanwhile. */
const MAX_WAIT_MS = 15_000;

async function send(url: string, init: { headers?: Record<string, string> } = {}): Promise<Response> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), MAX_WAIT_MS);
  try {
    const { status, headers, text } = await request(url, { headers: init.headers, signal: controller.signal });
    return new Response(await text(), { status, headers });
  } finally {
    clearTimeout(timer);
  }
}

function createContentClient() {
  // The name only appears in messages. Without it, the client tries to read one from the address.
  return createClient("content", { documentAPIEndpoint: buildSetting("PRISMIC_API_URL"), fetch: send });
}

let cache: ReturnType<typeof createCache> | undefined;
let client: ReturnType<typeof createContentClient> | undefined;
const getCache = () => {
  cache ??= createCache();
  return cache;
};

onReset(() => {
  cache?.stop();
  cache?.queryClient.clear();
  cache = undefined;
  client = undefined;
});

interface Search {
  type: string;
  lang: string;
  /** Finds documents with at least one of these tags. */
  tags?: readonly string[];
  filters?: string[];
  limit?: number;
}

/** Removes empty fields, which the service sends as null. JavaScript's default values don't replace null. */
const withoutNulls = (data: object) =>
  JSON.parse(JSON.stringify(data), (_key, value) => value ?? undefined) as Record<string, unknown>;

async function search({ type, lang, tags = [], filters = [], limit }: Search): Promise<ContentDocument[]> {
  client ??= createContentClient();
  const all = [filter.at("document.type", type), ...filters];
  if (tags.length > 0) all.push(filter.any("document.tags", [...tags]));
  const { results } = await client.get({ lang, filters: all, pageSize: limit });
  return results.map((document) => ({ ...document, data: withoutNulls(document.data) }));
}

function query<T>(name: string, args: object, fetch: () => Promise<T>, defaults: QueryOptions = {}): Query<T> {
  const settings = (options: QueryOptions = {}) => {
    const { staleTime = 0, cacheTime } = { ...defaults, ...options };
    const queryFn = () => {
      recordCall("content", name, args);
      return fetch();
    };
    return {
      queryKey: [name, args],
      queryFn,
      // Results that arrived while the phone's clock was ahead count as old. The client itself would treat them as
      // fresh until the clock catches up.
      staleTime: ({ state }: { state: { dataUpdatedAt: number } }) =>
        isRecent(state.dataUpdatedAt, staleTime) ? staleTime : Number.NEGATIVE_INFINITY,
      ...(cacheTime !== undefined && { gcTime: cacheTime }),
    };
  };
  return {
    call: (options) => markHandled(getCache().queryClient.fetchQuery(settings(options))),
    useHook: (options) => {
      const { data, isLoading, isLoadingError, refetch } = useQuery(settings(options), getCache().queryClient);
      return { data, isLoading, isError: isLoadingError, refetch };
    },
  };
}

interface Audience {
  lang: string;
  /** The customer's profile, as tags. */
  tags: readonly string[];
}

interface OfferArgs extends Audience {
  platform: "APP";
  preloginOnly: "PRELOGIN_ONLY" | "POSTLOGIN_ONLY";
  /** "" for all tabs. */
  myPrivilegesTab: string;
  limit: number;
}

export const getOfferBanners = (args: OfferArgs): Query<OfferDocument[]> =>
  query("getOfferBanners", args, async () => {
    const { lang, tags, limit, platform, preloginOnly, myPrivilegesTab } = args;
    // The places where a banner is shown are tags, too.
    const places = filter.at("document.tags", [platform, preloginOnly, myPrivilegesTab].filter(Boolean));
    const documents = await search({ type: "offer_banner", lang, tags, limit, filters: [places] });
    return documents.map((document) => ({ ...document, my_privileges_tabs: document.data.my_privileges_tabs }));
  });

const documentsOf = (name: string, type: string) => (args: Audience) =>
  query<ContentDocument[]>(name, args, () => search({ type, ...args }));

export const getQuickLinks = documentsOf("getQuickLinks", "quick_link");
export const getPopupBanners = documentsOf("getPopupBanners", "popup_banner");
export const getTutorialCards = documentsOf("getTutorialCards", "tutorial_card");

export const getCustomerSupport = (args: { slug: string; lang: string }): Query<SupportRecord> =>
  query("getCustomerSupport", args, async () => {
    const [document] = await search({
      type: "customer_support",
      lang: args.lang,
      filters: [filter.at("my.customer_support.uid", args.slug)],
    });
    if (!document) throw new Error(`There is no support document "${args.slug}" in "${args.lang}"`);
    return document.data;
  });

/**
 * A query for the banner's document, which contains the code. The result is null if there is no such banner. Never uses
 * a stored result.
 */
export const getPromoCode = (args: Audience & { bannerId: string }): Query<ContentDocument<{ code?: string }> | null> =>
  query(
    "getPromoCode",
    args,
    async () => {
      const { lang, tags, bannerId } = args;
      const filters = [filter.at("document.id", bannerId)];
      const [document] = await search({ type: "offer_banner", lang, tags, filters });
      return document ?? null;
    },
    { staleTime: 0, cacheTime: 0 },
  );

async function clearAll(): Promise<void> {
  const cleared = getCache();
  const { queryClient, persister, restored } = cleared;
  // Content that is still being read from the disk would come back after the clearing.
  await restored.catch(() => undefined);
  // `clear` removes one result at a time, and each removal saves the cache. The first save would store all other
  // results, and the next one is only possible a second later. So nothing is saved until all results are gone.
  cleared.stop();
  queryClient.clear();
  await persistQueryClientSave({ queryClient, persister });
  await persister.removeClient();
  cleared.stop = persistQueryClientSubscribe({ queryClient, persister });
}

export const clearCache = (): Promise<void> => markHandled(clearAll());
