import { ScrollView } from "react-native";
import { useSelector } from "react-redux";
import type { InboxMessage } from "@/src/shared/notifications/types";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { EmptyView } from "../components/EmptyView";
import { formatTimeString } from "../messageTexts";
import { getSfmcMessages } from "../selectors";

function Message({ subject, msgDate, message }: InboxMessage) {
  return (
    <>
      <JovText role="heading" style={styles.subject}>
        {subject}
      </JovText>
      <JovText style={styles.date}>{formatTimeString(msgDate)}</JovText>
      <JovText style={styles.message}>{message}</JovText>
    </>
  );
}

export function DetailsPage({ id }: { id: string }) {
  const found = useSelector(getSfmcMessages).find((message) => message.id === id);
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {found ? <Message {...found} /> : <EmptyView />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "$white" },
  content: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 24, paddingBottom: 80 },
  subject: { color: "$textColor", fontSize: "$fontSizeH3", fontWeight: "600", lineHeight: 26 },
  date: { marginTop: 8, color: "#666666", fontSize: "$fontSizeCaption1", lineHeight: 18 },
  message: { marginTop: 24, color: "$textColor", lineHeight: 24 },
});
