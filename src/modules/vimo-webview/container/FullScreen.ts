interface Host {
  readonly props: { onChangeFullScreen(isOn: boolean): void };
  readonly isInView: boolean;
}

/**
 * A page fills the phone, most often with a video. The idle lock waits for the end, so that comes at the latest when
 * the page goes out of view: it can't tell any more then.
 */
export class FullScreen {
  private isOn = false;

  constructor(private readonly host: Host) {}

  /** The page says so. */
  report = (isOn: boolean): void => {
    if (this.host.isInView) this.change(isOn);
  };

  end(): void {
    if (this.isOn) this.change(false);
  }

  private change(isOn: boolean): void {
    this.isOn = isOn;
    this.host.props.onChangeFullScreen(isOn);
  }
}
