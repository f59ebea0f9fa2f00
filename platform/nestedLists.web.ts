interface InnerList {
  measureLayoutRelativeToContainingList(): void;
  _scheduleCellsToRenderUpdate(): void;
}

/** The toolkit's own, which has no public names for it. */
interface OuterList {
  _listRef?: {
    _scrollRef?: HTMLElement | null;
    _nestedChildLists?: { forEach(visit: (inner: InnerList) => void): void };
    /** What the lists within measure their places from. */
    getScrollRef(): unknown;
  };
}

/**
 * A browser tells a list when its size changes, and not when something above pushes it down. The toolkit also measures
 * from the top of the screen, where it should from the top of the content. Either way a list takes itself for somewhere
 * else, and draws no rows where one has scrolled to.
 */
export function measureNestedLists(list: unknown): void {
  const outer = (list as OuterList | null)?._listRef;
  const content = outer?._scrollRef?.firstElementChild;
  if (!outer || !content) return;
  outer.getScrollRef = () => content;
  outer._nestedChildLists?.forEach((inner) => {
    inner.measureLayoutRelativeToContainingList();
    // The measure comes in the next turn, and by itself it draws nothing before the next scroll.
    setTimeout(() => inner._scheduleCellsToRenderUpdate(), 20);
  });
}
