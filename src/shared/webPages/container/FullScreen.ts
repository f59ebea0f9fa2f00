import { postponeLock } from "@/src/utils/postponeLock";

interface Host {
  readonly props: { onChangeFullScreen(isOn: boolean): void };
  readonly isInView: boolean;
}

interface Film {
  /** The idle lock waits for the insurer's own films. Any other page could keep the app open. */
  isTrusted: boolean;
}

/** A page fills the phone, most often with a film. Out of view it fills nothing, until the customer is back. */
export class FullScreen {
  private film?: Film;
  private isOn = false;
  private watching?: ReturnType<typeof setInterval>;

  constructor(private readonly host: Host) {}

  /** The page says so. */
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

  /** The page has gone. */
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
