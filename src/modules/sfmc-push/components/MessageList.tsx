// The messages of one inbox tab. The list keeps its scroll position while another tab is shown.
import { memo, useMemo } from "react";
import { SectionList, View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { t } from "@/framework/texts";
import { os } from "@/platform/device/os";
import { RefreshControl } from "@/platform/input/RefreshControl";
import {
  fetchAllInboxMessages,
  goToDetailsScreen,
  markMessageWithIdRead,
} from "@/src/shared/notifications/actions/sfmcActions";
import type { InboxMessage } from "@/src/shared/notifications/types";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { groupMessages } from "../inboxTabs";
import { openMessageLink } from "../openMessageLink";
import { getIsRefreshing, getSfmcMessages } from "../selectors";
import { EmptyView } from "./EmptyView";
import { HeaderBanner } from "./HeaderBanner";
import { Notification } from "./Notification";

function useOpenMessage() {
  const dispatch = useDispatch();
  return useMemo(
    () =>
      ({ id, pushLink }: InboxMessage) => {
        if (pushLink) openMessageLink(pushLink);
        else dispatch(goToDetailsScreen(id));
        dispatch(markMessageWithIdRead(id));
      },
    [dispatch],
  );
}

/** iOS: hides the system's spinner, since `InboxPage` shows its own. */
const spinnerColours = () => (os() === "ios" ? { tintColor: "transparent" } : undefined);

export const MessageList = memo(function MessageList({ tab, isShown }: { tab: string; isShown: boolean }) {
  const dispatch = useDispatch();
  const messages = useSelector(getSfmcMessages);
  const isRefreshing = useSelector(getIsRefreshing);
  const groups = useMemo(() => groupMessages(tab, messages), [tab, messages]);
  const open = useOpenMessage();
  return (
    // Hides the list together with the `RefreshControl` around it. Android: if only the list were hidden, it would
    // still take up space.
    <View style={isShown ? styles.list : styles.hidden}>
      <SectionList
        sections={groups}
        contentContainerStyle={styles.content}
        stickySectionHeadersEnabled={false}
        keyExtractor={({ id }) => `${tab}${id}`}
        ListHeaderComponent={HeaderBanner}
        renderSectionHeader={({ section }) => (
          <JovText role="heading" style={styles.heading}>
            {t(section.label)}
          </JovText>
        )}
        renderItem={({ item }) => <Notification message={item} onPress={open} />}
        ListEmptyComponent={EmptyView}
        ListFooterComponent={groups.length > 0 ? <View style={styles.footer} /> : null}
        refreshControl={
          <RefreshControl
            refreshing={isRefreshing}
            onRefresh={() => dispatch(fetchAllInboxMessages())}
            {...spinnerColours()}
          />
        }
      />
    </View>
  );
});

const styles = StyleSheet.create({
  list: { flex: 1 },
  hidden: { display: "none" },
  content: { flexGrow: 1, paddingHorizontal: 16 },
  heading: { marginTop: 16, marginBottom: 12, color: "$textColor", fontWeight: "600", lineHeight: 22 },
  /** Keeps the last message clear of the chat button, which covers the end of the list. */
  footer: { height: 80 },
});
