import { measureScrollViewHeightPosition, measureScrollViewWidthPosition } from "./measureScroll";

test.each([
  [0, 1500, 0],
  [248, 1500, 25],
  [1000, 1500, 100],
  [3, 500, 0],
])("an offset of %s in a content of %s is %s %", (offset, content, percentage) => {
  const event = (contentOffset: object, contentSize: object, layoutMeasurement: object) =>
    ({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) as never;
  const down = event({ x: 7, y: offset }, { width: 90, height: content }, { width: 30, height: 500 });
  const across = event({ x: offset, y: 7 }, { width: content, height: 90 }, { width: 500, height: 30 });
  expect([measureScrollViewHeightPosition(down), measureScrollViewWidthPosition(across)]).toEqual([
    percentage,
    percentage,
  ]);
});
