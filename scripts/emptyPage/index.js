// What `npm run bench` measures the app against: the least that React Native can show.
import { registerRootComponent } from "expo";
import { createElement } from "react";
import { Text } from "react-native";

registerRootComponent(() => createElement(Text, null, "Ready"));
