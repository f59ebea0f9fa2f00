// One list of the rows of many sections. The sections are all there, however far one scrolls, since they answer for
// their policies. They draw nothing themselves but hand over their rows, and the list draws those near the screen.
import { createContext, type ReactElement, useContext, useLayoutEffect, useMemo, useState } from "react";
import { FlatList, type FlatListProps } from "react-native";
import { emptyList } from "@/framework/empty";

type Rows = readonly ReactElement[];

const HandOver = createContext<((rows: Rows) => void) | undefined>(undefined);

/** All that a section draws. Each row has a key. Outside a list they stand where the section stands. */
export function SectionRows({ rows }: { rows: Rows }) {
  const handOver = useContext(HandOver);
  useLayoutEffect(() => handOver?.(rows), [handOver, rows]);
  useLayoutEffect(() => () => handOver?.(emptyList), [handOver]);
  return handOver ? null : rows;
}

interface ListedRow {
  key: string;
  row: ReactElement;
}

interface Props extends Omit<FlatListProps<ListedRow>, "data" | "renderItem"> {
  /** Their rows follow each other in this order. */
  sections: readonly ReactElement[];
}

export function SectionList({ sections, ...list }: Props) {
  const [rowsOf, setRowsOf] = useState<ReadonlyMap<string, Rows>>(() => new Map());
  const [handOvers] = useState(() => new Map<string, (rows: Rows) => void>());
  const handOverOf = (key: string) => {
    const handOver = handOvers.get(key) ?? ((rows: Rows) => setRowsOf((before) => new Map(before).set(key, rows)));
    handOvers.set(key, handOver);
    return handOver;
  };

  const data = useMemo(
    () =>
      sections.flatMap(({ key }) => (rowsOf.get(String(key)) ?? []).map((row) => ({ key: `${key}/${row.key}`, row }))),
    [sections, rowsOf],
  );
  return (
    <>
      {sections.map((section) => (
        <HandOver.Provider key={section.key} value={handOverOf(String(section.key))}>
          {section}
        </HandOver.Provider>
      ))}
      <FlatList data={data} renderItem={({ item }) => item.row} {...list} />
    </>
  );
}
