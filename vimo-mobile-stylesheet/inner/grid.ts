// The page grid: six columns, with 16 points between them and at the sides of the screen.
import type { ViewStyle } from "react-native";

export const gridConfig = {
  /** Applies to every width. */
  sm: { maxColumns: 6, minWidth: 0, margins: 16, gutters: 16 },
} as const;
type GridSettings = (typeof gridConfig)["sm"];

export interface RowOptions {
  /** Extends the row to the sides of the screen. */
  clearGutters?: boolean;
}
export interface ColumnOptions {
  /** The number of columns that it covers. */
  span?: number;
  /** The number of empty columns before it. */
  offset?: number;
  /** The position among the columns of the row. */
  order?: number;
}

export function getBreakpointRowStyle(
  { margins, gutters }: GridSettings,
  { clearGutters }: RowOptions = {},
  isContainer = false,
): ViewStyle {
  const side = isContainer ? margins - gutters / 2 : clearGutters ? -margins : -gutters / 2;
  return {
    display: "flex",
    flexGrow: 0,
    flexShrink: 1,
    flexBasis: "auto",
    flexDirection: "row",
    flexWrap: "wrap",
    marginLeft: side,
    marginRight: side,
  };
}

export function formatColBreakpointOptions(sm: boolean | number | ColumnOptions, span: number): ColumnOptions {
  if (typeof sm === "boolean") return { span };
  return typeof sm === "number" ? { span: sm } : { span, ...sm };
}

export function getBreakpointColStyle(
  { maxColumns, gutters }: GridSettings,
  { span = maxColumns, offset = 0 }: ColumnOptions,
): ViewStyle {
  const percent = (columns: number) => `${(columns / maxColumns) * 100}%` as const;
  return {
    flexBasis: percent(Math.min(span + offset, maxColumns) - offset),
    paddingLeft: gutters / 2,
    paddingRight: gutters / 2,
    ...(offset !== 0 && { marginLeft: percent(offset) }),
  };
}
