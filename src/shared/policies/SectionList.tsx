// Shows the rows of many sections in one list. All sections stay mounted, since they report on their policies, but only
// the rows near the screen are rendered. So sections render nothing themselves: they pass their rows to the list.
import { createContext, type ReactElement, useContext, useLayoutEffect, useMemo, useState } from "react";
import { FlatList, type FlatListProps } from "react-native";
import { emptyList } from "@/framework/empty";

type Rows = readonly ReactElement[];

const RowsContext = createContext<((rows: Rows) => void) | undefined>(undefined);

/**
 * Everything that a section renders. Each row needs a key. Outside a `SectionList`, the rows appear where the section
 * is.
 */
export function SectionRows({ rows }: { rows: Rows }) {
  const passRows = useContext(RowsContext);
  useLayoutEffect(() => passRows?.(rows), [passRows, rows]);
  useLayoutEffect(() => () => passRows?.(emptyList), [passRows]);
  return passRows ? null : rows;
}

interface ListedRow {
  key: string;
  row: ReactElement;
}

interface Props extends Omit<FlatListProps<ListedRow>, "data" | "renderItem"> {
  /** Their rows are shown in this order. */
  sections: readonly ReactElement[];
}

export function SectionList({ sections, ...list }: Props) {
  const [rowsOf, setRowsOf] = useState<ReadonlyMap<string, Rows>>(() => new Map());
  const [callbacks] = useState(() => new Map<string, (rows: Rows) => void>());
  const callbackFor = (key: string) => {
    const passRows = callbacks.get(key) ?? ((rows: Rows) => setRowsOf((before) => new Map(before).set(key, rows)));
    callbacks.set(key, passRows);
    return passRows;
  };

  const data = useMemo(
    () =>
      sections.flatMap(({ key }) => (rowsOf.get(String(key)) ?? []).map((row) => ({ key: `${key}/${row.key}`, row }))),
    [sections, rowsOf],
  );
  return (
    <>
      {sections.map((section) => (
        <RowsContext.Provider key={section.key} value={callbackFor(String(section.key))}>
          {section}
        </RowsContext.Provider>
      ))}
      <FlatList data={data} renderItem={({ item }) => item.row} {...list} />
    </>
  );
}
