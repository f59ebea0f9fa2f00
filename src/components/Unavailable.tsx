import { mergeTexts, t } from "@/framework/texts";
import { useOnReconnect } from "@/src/utils/useOnReconnect";
import { Notice, NoticePage, type NoticeProps } from "./Notice";
import { useNoticeAnnouncement } from "./useNoticeAnnouncement";

const texts = mergeTexts({
  en: { UI_UNAVAILABLE: "Sorry, we can't show this right now.", UI_RELOAD: "Reload" },
  zh: { UI_UNAVAILABLE: "抱歉，暫時無法顯示有關內容。", UI_RELOAD: "重試" },
});

declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}

interface Props extends Omit<NoticeProps, "message" | "button" | "picture"> {
  /** Replaces the default message. */
  message?: string;
  onReload(): unknown;
}

/** Replaces content that failed to load. Retries when the customer presses the button, and when the network is back. */
export function Unavailable({ message = t("UI_UNAVAILABLE"), onReload, ...notice }: Props) {
  useOnReconnect(onReload);
  const { button, press } = useNoticeAnnouncement(message);
  const reload = { label: t("UI_RELOAD"), onPress: () => void press(onReload), ref: button };
  return <Notice {...notice} message={message} button={reload} />;
}

/** `Unavailable` for a whole screen. */
export const UnavailablePage = (props: Props) => (
  <NoticePage>
    <Unavailable {...props} />
  </NoticePage>
);
