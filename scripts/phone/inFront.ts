import type { RenderAPI } from "@testing-library/react-native";

type View = RenderAPI["root"];

/** Tabs that aren't selected stay mounted, and phones take them off the window. */
function isHidden(view: View): boolean {
  for (let part: View | null = view; part; part = part.parent) {
    if (part.props.activityState === 0) return true;
  }
  return false;
}

/** Of views that look the same, the one that the customer sees: screens further on in the tree lie above the others. */
export const inFront = (views: View[]): View | undefined => views.findLast((view) => !isHidden(view));
