/*
 * Shows the three touchables with the same label and tag, so that only their press behaviour
 * differs. Each handler logs its own word, which tells them apart in the log.
 */
import { View } from "react-native";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import {
  JovTouchableHighlight,
  JovTouchableOpacity,
  JovTouchableWithoutFeedback,
} from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { pressLogger, type Samples, text } from "../sample";

/**
 * Spread into all four samples. Its wording repeats that of the visible label, so change both
 * together.
 */
const tag = { gaEnabled: true, gaText: { en: "Make a claim", zh: "提出索償" } };
const box = { padding: 12, borderRadius: 8, backgroundColor: "#ededfe" };
const label = () => <JovText>{text("Make a claim", "提出索償")}</JovText>;

/**
 * The first two samples differ in debounceDisabled: two quick presses should log "opacity" once
 * but "unguarded" twice.
 */
export const samples: Samples = {
  JovTouchableOpacity: {
    "two quick presses count as one": () => (
      <JovTouchableOpacity {...tag} style={box} onPress={pressLogger("opacity")}>
        {label()}
      </JovTouchableOpacity>
    ),
    "each press counts": () => (
      <JovTouchableOpacity {...tag} debounceDisabled style={box} onPress={pressLogger("unguarded")}>
        {label()}
      </JovTouchableOpacity>
    ),
  },
  JovTouchableHighlight: {
    default: () => (
      <JovTouchableHighlight {...tag} underlayColor="#c8caf9" style={box} onPress={pressLogger("highlight")}>
        {label()}
      </JovTouchableHighlight>
    ),
  },
  JovTouchableWithoutFeedback: {
    // The box style sits on an inner View because this touchable draws no surface of its own.
    default: () => (
      <JovTouchableWithoutFeedback {...tag} onPress={pressLogger("without feedback")}>
        <View style={box}>{label()}</View>
      </JovTouchableWithoutFeedback>
    ),
  },
};
