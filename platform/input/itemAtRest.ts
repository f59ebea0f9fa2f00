interface Rest {
  offset: number;
  /** The largest offset. */
  end: number;
  pitch: number;
  count: number;
}

/** The item that a list shows. The last ones may be too near to the end to stand at the list's start. */
export function itemAtRest({ offset, end, pitch, count }: Rest): number {
  if (end > 0 && offset >= end - 1) return count - 1;
  return Math.round(offset / pitch);
}
