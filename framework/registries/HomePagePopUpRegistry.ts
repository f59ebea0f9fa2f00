// Orders the pop-ups of the home screen. The first one normally waits until all of them have loaded their data. Each
// later one waits until those before it have ended.
import { NEXT_BANNER_TO_SHOW } from "../actionTypes";
import { ScreenIdStack } from "../navigation/screenIdStack";
import type { Dispatch } from "../state";

interface PopUpModule {
  /** The pop-up's name, which is also the id of its overlay. */
  moduleName: string;
  priority: number;
  isFetchDataCompleted: boolean;
  isJourneyEnded: boolean;
  /** True if the latest settings don't contain the pop-up. It continues when they contain it again. */
  isWithdrawn: boolean;
  /** True if the pop-up doesn't wait until the others have loaded their data. */
  withoutWaitingOtherModule: boolean;
}

const HOME_SCREEN = "vimo-home-revamp/home";

/** Pop-ups may show over screens whose path contains one of these. */
const WHITELIST = ["vimo-my-privileges-overlay-revamp", HOME_SCREEN, "vimo-eb-overlay-banner", "vimo-modal"];

const isOver = ({ isJourneyEnded, isWithdrawn }: PopUpModule): boolean => isJourneyEnded || isWithdrawn;

export class HomePagePopUpRegistry {
  private journeys: PopUpModule[] = [];
  private hasStartedShowing = false;
  private dispatch: Dispatch = () => undefined;

  /** Called by the store. */
  setDispatch(dispatch: Dispatch): void {
    this.dispatch = dispatch;
  }

  get popUpModules(): readonly PopUpModule[] {
    return this.journeys;
  }

  register(moduleName: string, priority: number, withoutWaitingOtherModule = false): void {
    if (this.find(moduleName)) return;
    const journey = {
      moduleName,
      priority,
      isFetchDataCompleted: false,
      isJourneyEnded: false,
      isWithdrawn: false,
      withoutWaitingOtherModule,
    };
    this.journeys = [...this.journeys, journey].sort((a, b) => a.priority - b.priority);
  }

  /** Pass true if the latest settings don't contain the pop-up. The others then don't wait for it. */
  setWithdrawn(moduleName: string, isWithdrawn: boolean): void {
    const journey = this.find(moduleName);
    if (journey) journey.isWithdrawn = isWithdrawn;
  }

  /** Called when a pop-up begins to show. */
  setStartedShowing(): void {
    this.hasStartedShowing = true;
  }

  setFetchDataCompleted(moduleName: string): void {
    const journey = this.find(moduleName);
    if (journey) journey.isFetchDataCompleted = true;
    const needsNoOther = journey?.withoutWaitingOtherModule && this.getIsReadyToDisplay(moduleName);
    const isFirstRound =
      !this.hasStartedShowing && this.journeys.every((other) => other.isFetchDataCompleted || other.isWithdrawn);
    if (needsNoOther || isFirstRound) this.wakeNext();
  }

  setJourneyEnded(moduleName: string): void {
    this.setEnded(moduleName, true);
    this.wakeNext();
  }

  resetJourneyEnded(moduleName: string): void {
    this.setEnded(moduleName, false);
  }

  /** Returns true if the others needn't wait for this pop-up: it has ended, is withdrawn, or isn't registered. */
  getIsJourneyEnded(moduleName: string): boolean {
    const journey = this.find(moduleName);
    return !journey || isOver(journey);
  }

  getIsReadyToDisplay(moduleName: string): boolean {
    const screenId = ScreenIdStack.getCurrentScreenId();
    if (!WHITELIST.some((part) => screenId.includes(part))) return false;
    const position = this.journeys.findIndex((journey) => journey.moduleName === moduleName);
    const before = this.journeys.slice(0, Math.max(position, 0));
    return !!this.journeys[position]?.isFetchDataCompleted && before.every(isOver);
  }

  /** Called when a screen appears or an overlay closes. On the home screen, the remaining pop-ups continue. */
  resume(screenPath: string): void {
    if (screenPath === HOME_SCREEN && !this.journeys.every(isOver)) this.wakeNext();
  }

  resetAll(): void {
    this.journeys = [];
    this.hasStartedShowing = false;
  }

  private find(moduleName: string): PopUpModule | undefined {
    return this.journeys.find((journey) => journey.moduleName === moduleName);
  }

  private setEnded(moduleName: string, isEnded: boolean): void {
    this.hasStartedShowing = true;
    const journey = this.find(moduleName);
    if (journey) journey.isJourneyEnded = isEnded;
  }

  private wakeNext(): void {
    this.dispatch({ type: NEXT_BANNER_TO_SHOW });
  }
}
