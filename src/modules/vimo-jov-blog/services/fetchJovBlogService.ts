import { isPlainObject } from "es-toolkit/predicate/isPlainObject";
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { replyPart } from "@/net/readFields";
import { stringFormatter } from "@/net/stringFormatter";
import { uuid } from "@/platform/crypto/uuid";
import type { Reply } from "@/platform/http/http";
import type { JovBlogArticle } from "@/src/shared/articles/types";

const fetchJovBlogService = (listingApiUrl: string, language: string): Promise<Reply> =>
  duVirFetchWithToken(stringFormatter(listingApiUrl, { language }), {
    method: "GET",
    headers: {
      "Content-Type": "application/json",
      Accept: "application/json",
      "Accept-Language": language,
      "x-jovhk-msgid": uuid(),
    },
  });

/** Resolves with the articles, without invalid entries. Rejects if the request fails. */
export async function fetchArticles(url: string, language: string): Promise<JovBlogArticle[]> {
  const reply = await fetchJovBlogService(url, language);
  if (reply?.status !== 200) throw reply;
  const articles = replyPart(await reply.json(), "retrieveDocumentListResponse");
  return Array.isArray(articles) ? articles.filter(isPlainObject) : [];
}
