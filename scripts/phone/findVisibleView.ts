import type { RenderAPI } from "@testing-library/react-native";

type View = RenderAPI["root"];

/** Returns true for views in tabs that aren't selected. They stay mounted, but phones don't show them. */
function isHidden(view: View): boolean {
  for (let part: View | null = view; part; part = part.parent) {
    if (part.props.activityState === 0) return true;
  }
  return false;
}

/**
 * Returns the last view that isn't in a hidden tab. That's the one that the customer sees, since later screens in the
 * tree cover earlier ones.
 */
export const findVisibleView = (views: View[]): View | undefined => views.findLast((view) => !isHidden(view));
