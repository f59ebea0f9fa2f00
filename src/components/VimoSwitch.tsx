import { Switch, type SwitchProps } from "react-native";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

/** Browsers have a colour of their own for the knob of a switch that is on. */
const knob = { thumbColor: "#ffffff", activeThumbColor: "#ffffff" };

export const VimoSwitch = (props: SwitchProps) => (
  <Switch trackColor={{ false: "#8c8c8c", true: StyleSheet.value("$vimoAppColor") }} {...knob} {...props} />
);
