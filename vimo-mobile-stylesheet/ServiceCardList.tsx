// All services, by group. The first tab shows all groups. The parent has to fill the rest of the screen, 16 points from
// its sides. `Container` can't be the parent, since it grows with its content.
import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { ServiceCard, type ServiceGroup } from "./ServiceCard";
import { Tabs } from "./Tabs";
import { VimoSpace } from "./VimoSpace";

interface ServiceCardListProps {
  items: readonly ServiceGroup[];
  allLabel?: string;
  /** The title of the group that is shown first. */
  defaultTab?: string;
}

const ALL = "All";

export function ServiceCardList({ items, allLabel = ALL, defaultTab }: ServiceCardListProps) {
  const titles = items.map(({ title }) => title);
  const [selected, setSelected] = useState(defaultTab && titles.includes(defaultTab) ? defaultTab : ALL);
  const keys = [...new Set([ALL, ...titles.reverse()])];
  const shown = selected === ALL ? items : items.filter(({ title }) => title === selected);
  return (
    <>
      <Tabs
        varient="pill"
        tabs={keys.map((key) => ({ key, label: key === ALL ? allLabel : key }))}
        value={selected}
        onChange={setSelected}
      />
      <ScrollView style={styles.list} contentContainerStyle={styles.cards}>
        {shown.map((group) => (
          <ServiceCard key={group.title} {...group} style={VimoSpace.mb16} />
        ))}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, marginTop: 8, marginHorizontal: -16 },
  cards: { paddingTop: 8, paddingHorizontal: 16 },
});
