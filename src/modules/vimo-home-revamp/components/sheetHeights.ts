// How much of the home screen its sheet covers, how far the page moves behind it, and what is left for the chat's
// speech bubble.

/** Between the top area and the sheet. */
const GAP = 28;
const LOWEST = 70;
const ICONS_IN_A_ROW = 4;
/** A single row of icons lets the sheet come closer. */
const SPARE = 20;
/** Below the speech bubble: the chat's button, and what lies around it. */
const BELOW_BUBBLE = 94;
/** Of the top area, below the services' names. */
const BELOW_NAMES = 12;

interface Measures {
  /** Of the screen, which ends above the tab bar. */
  screenHeight: number;
  /** 0 until it's measured. */
  topHeight: number;
  iconCount: number;
  statusBarHeight: number;
}

export function sheetHeights({ screenHeight, topHeight, iconCount, statusBarHeight }: Measures) {
  const expanded = screenHeight * 0.92;
  if (topHeight === 0) return { expanded, collapsed: 1, overflow: 0, bubbleRoom: 0 };
  const top = iconCount > ICONS_IN_A_ROW ? topHeight : topHeight - SPARE;
  const free = screenHeight - top - statusBarHeight - GAP;
  return {
    expanded,
    collapsed: Math.max(free, LOWEST),
    // What the lowest sheet hides of the page is scrolled into view before a further pull opens the sheet.
    overflow: Math.max(LOWEST - free, 0),
    // The services' names stay readable.
    bubbleRoom: screenHeight - statusBarHeight - topHeight + BELOW_NAMES - BELOW_BUBBLE,
  };
}
