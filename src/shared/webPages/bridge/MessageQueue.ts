/** Even busy pages have fewer messages waiting than this. */
const MAX_WAITING = 100;

/**
 * Handles a page's messages one after the other, with time for touches and timers in between. Drops new messages while
 * `MAX_WAITING` are queued.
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

  /** Drops the queued messages of a page that has closed. */
  stop(): void {
    clearTimeout(this.timer);
    this.waiting = [];
    this.timer = undefined;
  }
}
