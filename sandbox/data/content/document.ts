// The format of the content service's documents. Each record in this folder has both languages, and becomes two
// documents.
import type { Texts } from "../configuration";
import type { IllustrationName } from "../illustrations";

export type Language = keyof Texts;

export interface ContentDocument {
  uid: string;
  type: string;
  tags: readonly string[];
  data: Record<string, unknown>;
}

/** Returns documents of the content service in one language. */
export type CreateDocuments = (lang: Language, origin: string) => ContentDocument[];

/** Tags of customers with policies in force, and "CWP" for customers without any policy. */
export const PROFILES = ["EB-Whitelist", "EB-General", "LIFE", "PNC", "CWP"];
/** Tags of everybody, even of customers whose policies have all lapsed, and of people who haven't signed in yet. */
export const ANYBODY = [...PROFILES, "FORMER", "placeholder"];
/** Customers who open the app with the testers' configuration have this tag in addition to their own. */
export const TESTERS = "TESTERS";

/** The steps before a link opens: a waiting room, and the sign-in or the PIN. */
export interface Guard {
  mode: "guest" | "login" | "passcode";
  queue?: "service" | "campaign";
}

export const guardFields = ({ mode, queue }: Guard) => ({
  // Links behind the PIN pass the services' waiting room, unless they name another one.
  "link-queue": queue ?? (mode === "passcode" ? "service" : undefined),
  "link-type": mode,
});

/** Returns a link into the app, in the form that editors use. */
export const appLink = (target: string) => ({
  link: `https://vimo-deeplink.jov.example/?url=${encodeURIComponent(target)}`,
});

/** Returns a link to a page of the content site. The page is a document of the content service, too. */
export const sitePageLink = (path: string) => ({ link: path, document: { type: "content_page" } });

/** Returns the path of the page for an event, an offer or a banner. */
export const whatsOnPath = (uid: string): string => `/whats-on/${uid}`;

export const pictureSizes = {
  poster: { width: 1710, height: 1380 },
  wide: { width: 1000, height: 600 },
  square: { width: 800, height: 800 },
};

export const picture = (name: IllustrationName, shape: keyof typeof pictureSizes, origin: string) => ({
  src: `${origin}/content/pictures/${name}-${shape}.jpg`,
  dimensions: pictureSizes[shape],
});
