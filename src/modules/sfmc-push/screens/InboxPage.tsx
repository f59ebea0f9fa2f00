import { union } from "es-toolkit/array/union";
import { useState } from "react";
import { View } from "react-native";
import { useSelector } from "react-redux";
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";
import { os } from "@/platform/device/os";
import { useTabTopBar } from "@/src/utils/useTabTopBar";
import { Spinner } from "@/vimo-mobile-stylesheet/app/Spinner";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { InboxTabs } from "../components/InboxTabs";
import { MessageList } from "../components/MessageList";
import { TAB_NAMES } from "../inboxTabs";
import { getIsRefreshing } from "../selectors";

function LoadingStrip() {
  const isShown = useSelector(getIsRefreshing) && os() === "ios";
  if (!isShown) return null;
  return (
    <View style={styles.loading} pointerEvents="none">
      <Spinner size="small" />
    </View>
  );
}

export function InboxPage(props: { componentId: string } & TopBarProps) {
  const [selected, setSelected] = useState<string>(TAB_NAMES.ALL);
  // A tab's list is created when the tab is first opened. After that it stays mounted, and keeps its scroll position.
  const [visited, setVisited] = useState<readonly string[]>([selected]);
  const select = (name: string) => {
    setSelected(name);
    setVisited((names) => union(names, [name]));
  };
  useTabTopBar(props);
  return (
    <View style={styles.page}>
      <InboxTabs selected={selected} onSelect={select} />
      <View style={styles.panels}>
        {visited.map((name) => (
          <MessageList key={name} tab={name} isShown={name === selected} />
        ))}
        <LoadingStrip />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "$white" },
  panels: { flex: 1 },
  loading: {
    position: "absolute",
    top: 0,
    right: 0,
    left: 0,
    height: 60,
    alignItems: "center",
    justifyContent: "center",
  },
});
