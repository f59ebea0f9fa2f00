interface Rest {
  offset: number;
  /** The largest offset. */
  end: number;
  pitch: number;
  count: number;
}

/** Returns the item that a list shows. At its end, this is the last item, even if the list can't begin with it. */
export function itemAtRest({ offset, end, pitch, count }: Rest): number {
  if (end > 0 && offset >= end - 1) return count - 1;
  return Math.round(offset / pitch);
}
