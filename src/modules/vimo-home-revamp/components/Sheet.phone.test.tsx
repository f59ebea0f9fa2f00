import { render, screen } from "@testing-library/react-native";
import { Animated, StyleSheet, Text } from "react-native";
import { Sheet } from "./Sheet";

/** Returns the position at which the sheet was last rendered. Phones use it to find out which card is pressed. */
function renderedPosition(): unknown {
  for (let view = screen.getByText("card").parent; view; view = view.parent) {
    const { transform } = StyleSheet.flatten(view.props.style) ?? {};
    if (transform) return transform;
  }
}

test("cards can be pressed at their new position when the sheet's height has changed", () => {
  const position = new Animated.Value(800);
  const sheet = { expanded: 700, position, onMove: () => {}, background: null, handle: null };
  const draw = (collapsed: number, isExpanded = false) => (
    <Sheet {...sheet} collapsed={collapsed} isExpanded={isExpanded}>
      <Text>card</Text>
    </Sheet>
  );
  const { rerender } = render(draw(200));
  // After the first animation, the phone moves the sheet without a render.
  rerender(draw(200, true));
  rerender(draw(200));
  rerender(draw(300));
  expect(renderedPosition()).toEqual([{ translateY: 400 }]);
});
