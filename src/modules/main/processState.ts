// State that survives a new start of the app, which ends all sagas. It lasts as long as the process.
import type { Link } from "@/platform/links/links";

/** A link without an origin counts as one from outside. */
export type WaitingLink = Pick<Link, "url"> & Partial<Link>;

const getInitialState = () => ({
  /**
   * When each link was last opened, and from which screen. `time` is from `performance.now`, which can't be set back.
   */
  openedLinks: new Map<string, { time: number; componentId: string }>(),
  /**
   * A link from outside that was waiting for the sign-in or the PIN when the customer followed another one. It opens
   * once the app's screens are built again.
   */
  postponedLink: null as WaitingLink | null,
  hasTakenOpeningDynamicLink: false,
  isLoadingOverlayShown: false,
  /**
   * True if the button of `BeforeLoginSkeleton` was pressed. The complete before-login screen then handles the press.
   */
  isLoginPressed: false,
  /** True if the before-login screen has to replace the splash screen as soon as the device information is stored. */
  isBeforeLoginDue: false,
  /**
   * The build whose web page storage is on the phone. After an update it differs from `app.build`, until the storage is
   * cleared. "" until the device information was read.
   */
  knownBuildNumber: "",
});

export const processState = getInitialState();

export function resetProcessStateForTests(): void {
  Object.assign(processState, getInitialState());
}
