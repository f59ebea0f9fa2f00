// What every screen with a web page has of policies. Those have web pages themselves, so nothing here can import them:
// `startApp` hands their part in, once for all screens that derive from `VimoWebViewScreen`.
import type { ReactNode } from "react";
import type { PageAnswers } from "./pageRequests";
import type { ContainerProps } from "./types";

export interface ScreenWithPage {
  readonly props: Readonly<ContainerProps>;
  /** Calls `draw` again. */
  forceUpdate(): void;
}

/** Of one screen. */
export interface PolicyPart {
  /** What pages may ask, beyond what they may ask of any screen. */
  readonly answers: PageAnswers;
  /** Parts of addresses whose document names are encoded already. */
  encodedDocuments(): readonly string[];
  /** Adds to the address of a page what that has to know. */
  completeAddress(address: string): string;
  pageLoaded(address: string): void;
  /** Also within the page. */
  pageMoved(address: string): void;
  /** The page may load what one of its links leads to. */
  linkFollowed(): void;
  /** Stands over the page. */
  draw(): ReactNode;
}

type MakePolicyPart = (screen: ScreenWithPage) => PolicyPart;

let make: MakePolicyPart | undefined;

export function setPolicyPart(makePart: MakePolicyPart): void {
  make = makePart;
}

/** Nothing in tests that don't hand it in. */
export const policyPartOf = (screen: ScreenWithPage): PolicyPart | undefined => make?.(screen);
