// How the content service keeps what its editors write. Each record here has both languages and is served as two
// documents.
import type { Texts } from "../configuration";
import type { StoryName } from "../stories";

export type Language = keyof Texts;

export interface ContentDocument {
  uid: string;
  type: string;
  tags: readonly string[];
  data: Record<string, unknown>;
}

/** The documents of one kind. */
export type Documents = (lang: Language, origin: string) => ContentDocument[];

/** The profiles of customers with policies in force, and the one of those without policies. */
export const PROFILES = ["EB-Whitelist", "EB-General", "LIFE", "PNC", "CWP"];
/** With those whose policies have all lapsed, and with those who haven't signed in yet. */
export const ANYBODY = [...PROFILES, "FORMER", "placeholder"];
/** Has whoever opens the app with the testers' configuration, beside his own. */
export const TESTERS = "TESTERS";

/** What has to come before the link: the waiting room of a queue, and the sign-in or the passcode. */
export interface Guard {
  mode: "guest" | "login" | "passcode";
  queue?: "service" | "campaign";
}

export const guardFields = ({ mode, queue }: Guard) => ({
  // Only who unlocks the app has to queue for the services.
  "link-queue": queue ?? (mode === "passcode" ? "service" : undefined),
  "link-type": mode,
});

/** A link into the app, as editors write it. */
export const appLink = (target: string) => ({
  link: `https://vimo-deeplink.jov.example/?url=${encodeURIComponent(target)}`,
});

/** A page of the content site, which is a document of the content service itself. */
export const sitePage = (path: string) => ({ link: path, document: { type: "content_page" } });

/** The page of an event, an offer or a banner. */
export const whatsOnPage = (uid: string): string => `/whats-on/${uid}`;

export const pictureSizes = {
  poster: { width: 1710, height: 1380 },
  wide: { width: 1000, height: 600 },
  square: { width: 800, height: 800 },
};

export const picture = (name: StoryName, shape: keyof typeof pictureSizes, origin: string) => ({
  src: `${origin}/content/pictures/${name}-${shape}.jpg`,
  dimensions: pictureSizes[shape],
});
