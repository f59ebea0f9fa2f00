/*
 * Shows the spinners in their normal and small sizes, on a plain and on a coloured ground.
 */
import { View } from "react-native";
import { Spinner } from "@/vimo-mobile-stylesheet/app/Spinner";
import { LoadingSpinner } from "@/vimo-mobile-stylesheet/LoadingSpinner";
import { Dark, type Samples } from "../sample";

/**
 * Called without an argument, it passes type as undefined, which leaves the choice to Spinner's
 * own default.
 */
const both = (type?: string) => (
  <View style={{ flexDirection: "row", alignItems: "center", gap: 16 }}>
    <Spinner type={type} />
    <Spinner type={type} size="small" />
  </View>
);

export const samples: Samples = {
  Spinner: {
    "normal and small": () => both(),
    "on a coloured ground": () => <Dark>{both("section")}</Dark>,
  },
  LoadingSpinner: { default: () => <LoadingSpinner /> },
};
