// What outlives the system's workflows, which begin anew with every start of the app.
import type { Link } from "@/platform/links/links";

/** It counts as one from outside when nobody says where it's from. */
export type WaitingLink = Pick<Link, "url"> & Partial<Link>;

const first = () => ({
  /** When each link was last carried out, by a clock that can't be set back, and from which screen. */
  takenLinks: new Map<string, { time: number; componentId: string }>(),
  /** From outside. The customer has followed another one while it waited for him to come in. */
  linkSetAside: null as WaitingLink | null,
  hasTakenOpeningDynamicLink: false,
  isLoadingOverlayShown: false,
  /** The opening's button was pressed. The before-login screen, which looks the same, carries it out. */
  isLoginPressed: false,
  /** The splash waits for the device's record to give way to the before-login screen. */
  isBeforeLoginDue: false,
  /** The build that last cleared up behind its predecessor. Unknown until the device was read. */
  knownBuildNumber: "",
});

export const processState = first();

export function forgetProcessStateForTests(): void {
  Object.assign(processState, first());
}
