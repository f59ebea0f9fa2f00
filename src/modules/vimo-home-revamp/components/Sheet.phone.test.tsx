import { render, screen } from "@testing-library/react-native";
import { Animated, StyleSheet, Text } from "react-native";
import { Sheet } from "./Sheet";

/** Where the phone looks for the sheet when something is pressed: at the place that was drawn last. */
function drawnPlace(): unknown {
  for (let view = screen.getByText("card").parent; view; view = view.parent) {
    const { transform } = StyleSheet.flatten(view.props.style) ?? {};
    if (transform) return transform;
  }
}

test("cards take presses where they are after the page above them has got lower", () => {
  const position = new Animated.Value(800);
  const sheet = { expanded: 700, position, onMove: () => {}, background: null, handle: null };
  const draw = (collapsed: number, isExpanded = false) => (
    <Sheet {...sheet} collapsed={collapsed} isExpanded={isExpanded}>
      <Text>card</Text>
    </Sheet>
  );
  const { rerender } = render(draw(200));
  // Since its first glide the phone moves the sheet by itself.
  rerender(draw(200, true));
  rerender(draw(200));
  rerender(draw(300));
  expect(drawnPlace()).toEqual([{ translateY: 400 }]);
});
