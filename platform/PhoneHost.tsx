// The layer above the whole app, for what the phone has no view of its own for.
import { Fragment, useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { usePanels } from "./host/panels";
import { readLaunchingLink } from "./links";

/** Stands last inside the `WindowProvider`, after the navigation host. */
export function PhoneHost() {
  useEffect(readLaunchingLink, []);
  const panels = usePanels();
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
      {panels.map(({ id, element }) => (
        <Fragment key={id}>{element}</Fragment>
      ))}
    </View>
  );
}
