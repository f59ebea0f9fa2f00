/** A busy page has less to say at once. */
const MAX_WAITING = 100;

/**
 * Takes the messages of a page one after another, so that touches and timers get their turn between them. What the
 * page sends faster than the app can deal with is dropped.
 */
export class MessageQueue<Message> {
  private waiting: Message[] = [];
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private readonly take: (message: Message) => void) {}

  add(message: Message): void {
    if (this.waiting.length >= MAX_WAITING) return;
    this.waiting.push(message);
    if (this.timer === undefined) this.takeNext();
  }

  private takeNext = (): void => {
    const [message, ...others] = this.waiting;
    this.waiting = others;
    this.timer = message === undefined ? undefined : setTimeout(this.takeNext);
    if (message !== undefined) this.take(message);
  };

  /** The page has gone, and wants nothing any more. */
  stop(): void {
    clearTimeout(this.timer);
    this.waiting = [];
    this.timer = undefined;
  }
}
