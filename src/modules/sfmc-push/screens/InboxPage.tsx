import dayjs from "dayjs";
import { useEffect } from "react";
import { FlatList, View } from "react-native";
import { useSelector } from "react-redux";
import { mergeOptions } from "@/framework/navigation/navigationService";
import { t } from "@/framework/texts";
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { getSfmcMessages } from "../selectors";
import type { InboxMessage } from "../types";

function Message({ subject, msgDate }: InboxMessage) {
  return (
    <View style={styles.message}>
      <JovText style={styles.subject}>{subject}</JovText>
      <JovText style={styles.date}>{dayjs(msgDate).format("YYYY/MM/DD")}</JovText>
    </View>
  );
}

export function InboxPage({ componentId, mergeTopNavBarOptions }: { componentId: string } & TopBarProps) {
  const messages = useSelector(getSfmcMessages);
  const title = t("UI_NOTIFICATIONS");

  useEffect(() => {
    mergeOptions(
      { componentId, mergeTopNavBarOptions },
      { topBar: { visible: true, leftButtons: [], title: { text: title } } },
    );
  }, [componentId, mergeTopNavBarOptions, title]);

  return (
    <FlatList
      style={styles.page}
      contentContainerStyle={styles.content}
      data={messages}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <Message {...item} />}
      ListEmptyComponent={<JovText style={styles.nothing}>{t("UI_HAVE_NO_NOTIFICATIONS")}</JovText>}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "$white" },
  content: { flexGrow: 1, paddingHorizontal: 16, paddingVertical: 8 },
  message: { gap: 4, paddingVertical: 16, borderBottomWidth: 1, borderBottomColor: "$borderColor" },
  subject: { color: "$textColor", fontWeight: "600", lineHeight: 22 },
  date: { color: "#666666", fontSize: "$fontSizeCaption1" },
  nothing: { margin: "auto", color: "#666666", textAlign: "center" },
});
