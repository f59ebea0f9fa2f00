import { Switch, type SwitchProps } from "react-native";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

/** Without these, browsers draw the knob of an active switch in a colour of their own. */
const knob = { thumbColor: "#ffffff", activeThumbColor: "#ffffff" };

export const VimoSwitch = (props: SwitchProps) => (
  <Switch trackColor={{ false: "#8c8c8c", true: StyleSheet.value("$vimoAppColor") }} {...knob} {...props} />
);
