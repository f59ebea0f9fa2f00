// Policy features of all web page screens, such as banners. `startApp` sets them once for `VimoWebViewScreen` and all
// screens that derive from it. Importing them here would close a cycle, since policies have web pages themselves.
import type { ReactNode } from "react";
import type { PageAnswers } from "./pageRequests";
import type { ContainerProps } from "./types";

export interface ScreenWithPage {
  readonly props: Readonly<ContainerProps>;
  /** Calls `draw` again. */
  forceUpdate(): void;
}

/** The policy features of one screen. */
export interface PolicyPart {
  /** Answers to further page requests. */
  readonly answers: PageAnswers;
  /** Addresses that contain one of these parts are already URL-encoded. */
  encodedDocuments(): readonly string[];
  /** Adds the parameters that pages about policies need. */
  completeAddress(address: string): string;
  pageLoaded(address: string): void;
  /** Called when the address changes, even if nothing loads. */
  pageMoved(address: string): void;
  /** Called when the page is about to load an address. */
  linkFollowed(): void;
  /** Drawn over the page. */
  draw(): ReactNode;
}

type MakePolicyPart = (screen: ScreenWithPage) => PolicyPart;

let make: MakePolicyPart | undefined;

export function setPolicyPart(makePart: MakePolicyPart): void {
  make = makePart;
}

/** Returns undefined only in tests that don't call `setPolicyPart`. */
export const policyPartOf = (screen: ScreenWithPage): PolicyPart | undefined => make?.(screen);
