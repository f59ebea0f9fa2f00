import { pageLink } from "./pageLink";

/** Short links, for messages and print. */
export const aliases = (origin: string) => ({
  "flu-season": pageLink(origin, "health-news/flu-season", { en: "Health News", zh: "健康資訊" }),
});
