import { postponeLock } from "@/src/utils/postponeLock";

interface Host {
  readonly props: { onChangeFullScreen(isOn: boolean): void };
  readonly isInView: boolean;
}

interface Film {
  /** Only a trusted page's video postpones the idle lock. Any other page could keep the app unlocked. */
  isTrusted: boolean;
}

/**
 * Shows a page in full screen at its request, usually for a video. Leaves full screen while the page is out of view.
 */
export class FullScreen {
  private film?: Film;
  private isOn = false;
  private watching?: ReturnType<typeof setInterval>;

  constructor(private readonly host: Host) {}

  /** Called when the page enters or leaves full screen. */
  report = (isOn: boolean, isTrusted = false): void => {
    if (isOn && !this.host.isInView) return;
    this.film = isOn ? { isTrusted } : undefined;
    if (this.host.isInView) this.show(this.film);
  };

  leave(): void {
    this.show(undefined);
  }

  comeBack(): void {
    this.show(this.film);
  }

  /** Called when the page closes, or another one loads. */
  end(): void {
    this.film = undefined;
    this.leave();
  }

  private show(film: Film | undefined): void {
    clearInterval(this.watching);
    if (film?.isTrusted) this.watching = setInterval(() => postponeLock("watching"), 1000);
    const isOn = film !== undefined;
    if (isOn !== this.isOn) this.host.props.onChangeFullScreen(isOn);
    this.isOn = isOn;
  }
}
