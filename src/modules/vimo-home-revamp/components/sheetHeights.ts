// Calculates how much the sheet covers of the home screen, how far the page scrolls behind it, and how much room is
// left for the chat's speech bubble.

/** Between the top area and the sheet. */
const GAP = 28;
const MIN_HEIGHT = 70;
const ICONS_IN_A_ROW = 4;
/** With a single row of icons, the sheet begins this much higher. */
const SINGLE_ROW_OFFSET = 20;
/** The height of the chat button below the speech bubble, with the space around it. */
const BELOW_BUBBLE = 94;
/** The part of the top area's height that is below the services' names. */
const BELOW_NAMES = 12;

interface Measures {
  /** Without the tab bar. */
  screenHeight: number;
  /** 0 until it's measured. */
  topHeight: number;
  iconCount: number;
  statusBarHeight: number;
}

export function sheetHeights({ screenHeight, topHeight, iconCount, statusBarHeight }: Measures) {
  const expanded = screenHeight * 0.92;
  if (topHeight === 0) return { expanded, collapsed: 1, overflow: 0, bubbleRoom: 0 };
  const top = iconCount > ICONS_IN_A_ROW ? topHeight : topHeight - SINGLE_ROW_OFFSET;
  const free = screenHeight - top - statusBarHeight - GAP;
  return {
    expanded,
    collapsed: Math.max(free, MIN_HEIGHT),
    // The customer first scrolls to what the sheet hides of the page. Only a further pull opens the sheet.
    overflow: Math.max(MIN_HEIGHT - free, 0),
    // The bubble must not cover the services' names.
    bubbleRoom: screenHeight - statusBarHeight - topHeight + BELOW_NAMES - BELOW_BUBBLE,
  };
}
