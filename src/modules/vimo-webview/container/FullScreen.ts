import { holdLockOff } from "@/src/utils/holdLockOff";

interface Host {
  readonly props: { onChangeFullScreen(isOn: boolean): void };
  readonly isInView: boolean;
}

/** In seconds. Nobody watches for longer without a touch. */
const LONGEST_FILM = 60 * 60;

/**
 * A page fills the phone, most often with a film. That ends at the latest when the page goes out of view: it can't tell
 * any more then. The idle lock waits for the end of the insurer's own films. Any other page could keep the app open.
 */
export class FullScreen {
  private isOn = false;
  private film?: ReturnType<typeof setInterval>;

  constructor(private readonly host: Host) {}

  /** The page says so. */
  report = (isOn: boolean, isTrusted = false): void => {
    if (!this.host.isInView) return;
    this.change(isOn);
    if (isOn && isTrusted) this.watch();
  };

  end(): void {
    if (this.isOn) this.change(false);
  }

  private change(isOn: boolean): void {
    this.isOn = isOn;
    if (!isOn) this.stopWatching();
    this.host.props.onChangeFullScreen(isOn);
  }

  private watch(): void {
    if (this.film) return;
    let left = LONGEST_FILM;
    this.film = setInterval(() => {
      left -= 1;
      if (left >= 0) holdLockOff();
    }, 1000);
  }

  private stopWatching(): void {
    clearInterval(this.film);
    this.film = undefined;
  }
}
