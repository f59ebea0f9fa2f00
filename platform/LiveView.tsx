// What the customer has to hear wherever he is: an alert, which can't wait, or a status.
import { useEffect } from "react";
import { View, type ViewProps } from "react-native";
import { announce } from "./announce";
import { os } from "./os";

export interface LiveViewProps extends Omit<ViewProps, "role"> {
  role?: "alert" | "status";
  /** The text within. */
  says: string;
}

export function LiveView({ role = "alert", says, ...view }: LiveViewProps) {
  useEffect(() => {
    // Android says by itself what comes into a live region.
    if (os() === "ios") announce(says);
  }, [says]);
  return <View role={role} accessibilityLiveRegion={role === "alert" ? "assertive" : "polite"} {...view} />;
}
