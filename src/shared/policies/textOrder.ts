type Read<T> = (item: T) => string | undefined;

const compare = (a = "", b = ""): number => {
  if (a === b) return 0;
  if (!a || !b) return a ? -1 : 1;
  return a < b ? -1 : 1;
};

/** Returns a function for `sort`: by the first text, then by the next. Items without a text come last. */
export const byTexts =
  <T>(...reads: Read<T>[]) =>
  (a: T, b: T): number => {
    for (const read of reads) {
      const order = compare(read(a), read(b));
      if (order !== 0) return order;
    }
    return 0;
  };
