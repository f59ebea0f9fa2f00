/** A list of listeners. `call` calls them in the order in which they were added. */
export class Listeners<T> {
  private list: { handler: (value: T) => void }[] = [];

  /** Returns the function that ends this subscription. */
  add(handler: (value: T) => void): () => void {
    const entry = { handler };
    this.list = [...this.list, entry];
    return () => {
      this.list = this.list.filter((other) => other !== entry);
    };
  }

  get isEmpty(): boolean {
    return this.list.length === 0;
  }

  call(value: T): void {
    for (const { handler } of this.list) handler(value);
  }

  clear(): void {
    this.list = [];
  }
}
