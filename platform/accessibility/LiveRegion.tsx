// Announces an alert or a status to screen reader users, wherever their focus is.
import { View, type ViewProps } from "react-native";
import { os } from "../device/os";
import { useAnnouncement } from "./useAnnouncement";

export interface LiveRegionProps extends Omit<ViewProps, "role"> {
  role?: "alert" | "status";
  /** The text inside the view. */
  says: string;
}

export function LiveRegion({ role = "alert", says, ...view }: LiveRegionProps) {
  // Android announces live regions by itself.
  useAnnouncement(os() === "ios" ? says : "");
  return <View role={role} accessibilityLiveRegion={role === "alert" ? "assertive" : "polite"} {...view} />;
}
