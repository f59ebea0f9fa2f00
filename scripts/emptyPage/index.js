// The page with which `npm run bench` compares the app: the least that React Native can show.
import { registerRootComponent } from "expo";
import { createElement } from "react";
import { Text, View } from "react-native";

registerRootComponent(() => createElement(View, null, createElement(Text, null, "Ready")));
