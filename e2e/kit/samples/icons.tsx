/*
 * Lays out the icons by family and size, and adds single cases for colour and for unknown keys.
 * The families are read from the generated icon paths on render, so an icon added there appears
 * here without an edit.
 */
import { View } from "react-native";
import { iconPaths } from "@/vimo-mobile-stylesheet/inner/iconPaths.generated";
import { VimoIcon } from "@/vimo-mobile-stylesheet/VimoIcon";
import { Dark, type Samples } from "../sample";

/**
 * Returns an example function, not elements, so it can stand directly as an entry below. For
 * "functional/", 16, 24 it draws two wrapping rows with the same icons, first at 16, then at 24.
 * Sizes are React keys and must differ within a call.
 */
const set =
  (name: string, ...sizes: number[]) =>
  () => (
    <View style={{ gap: 16 }}>
      {sizes.map((size) => (
        <View key={size} style={{ flexDirection: "row", flexWrap: "wrap", gap: 8 }}>
          {Object.keys(iconPaths)
            .filter((key) => key.startsWith(name))
            .map((key) => (
              <VimoIcon key={key} iconKey={key} width={size} height={size} />
            ))}
        </View>
      ))}
    </View>
  );

/**
 * "constructor" is a name that plain objects inherit, so a bare lookup by key could find a
 * function where no icon exists.
 */
export const samples: Samples = {
  VimoIcon: {
    "interface symbols, 16 and 24": set("functional/", 16, 24),
    "policy services, 32 and 40": set("policyservice/", 32, 40),
    "health services, 32 and 40": set("healthservice/", 32, 40),
    "illustrations, 100": set("illustration/", 100),
    "white, and a service that keeps its colours": () => (
      <Dark>
        <View style={{ flexDirection: "row", gap: 8 }}>
          <VimoIcon iconKey="functional/enquire" width="2rem" height="2rem" color="white" />
          <VimoIcon iconKey="policyservice/my-policy" width="2rem" height="2rem" color="white" />
        </View>
      </Dark>
    ),
    "keys that no set has": () => (
      <View style={{ flexDirection: "row" }}>
        <VimoIcon iconKey="functional/Close" />
        <VimoIcon iconKey="" />
        <VimoIcon iconKey="constructor" />
      </View>
    ),
  },
};
