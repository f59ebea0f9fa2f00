/*
 * Checks the column widths and the side margins of rows that the grid works out from its `sm`
 * settings.
 */
import { formatColBreakpointOptions, getBreakpointColStyle, getBreakpointRowStyle, gridConfig } from "./grid";

const { sm: grid } = gridConfig;

// Percentages of 6 columns: a span of 2 is 33.33, and an offset of 1 is 16.67. With an offset of
// 4, a span of 4 is cut to the 2 columns left.
test.each([
  [true, 100, 0],
  [false, 100, 0],
  [3, 50, 0],
  [{ span: 2, offset: 1 }, 33.33, 16.67],
  [{ span: 4, offset: 4 }, 33.33, 66.67],
  [{ offset: 2 }, 66.67, 33.33],
])("a column has the right width with %j", (sm, basis, margin) => {
  // A column without an offset may have no margin at all, which counts as 0.
  const { flexBasis, marginLeft = 0 } = getBreakpointColStyle(grid, formatColBreakpointOptions(sm, 6));
  expect(Number.parseFloat(String(flexBasis))).toBeCloseTo(basis);
  expect(Number.parseFloat(String(marginLeft))).toBeCloseTo(margin);
});

test.each([
  ["row", -8, {}, false],
  ["row without gutters", -16, { clearGutters: true }, false],
  ["container", 8, {}, true],
])("a %s has side margins of %i", (_name, side, options, isContainer) => {
  const row = getBreakpointRowStyle(grid, options, isContainer);
  expect([row.marginLeft, row.marginRight]).toEqual([side, side]);
});
