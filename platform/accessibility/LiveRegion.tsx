// What the customer has to hear wherever he is: an alert, which can't wait, or a status.
import { View, type ViewProps } from "react-native";
import { os } from "../device/os";
import { useAnnouncement } from "./useAnnouncement";

export interface LiveViewProps extends Omit<ViewProps, "role"> {
  role?: "alert" | "status";
  /** The text within. */
  says: string;
}

export function LiveRegion({ role = "alert", says, ...view }: LiveViewProps) {
  // Android says by itself what comes into a live region.
  useAnnouncement(os() === "ios" ? says : "");
  return <View role={role} accessibilityLiveRegion={role === "alert" ? "assertive" : "polite"} {...view} />;
}
