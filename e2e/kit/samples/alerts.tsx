/*
 * Shows the kit's notices, reminders and banners, and an alert that opens from a button. The texts
 * are chosen once, when the module loads, and the page later calls the functions in `samples` to
 * draw each variant. Handlers don't do any real work: they log to the line at the foot of the
 * page, so a press can be checked there.
 */
import "@/src/shared/speechBubble/spokenTexts";
import { View } from "react-native";
import { jovAlert } from "@/src/components/jovAlert";
import { AlertBox } from "@/vimo-mobile-stylesheet/AlertBox";
import { ReminderCard } from "@/vimo-mobile-stylesheet/ReminderCard";
import { SystemMessageBanner } from "@/vimo-mobile-stylesheet/SystemMessageBanner";
import { VimoButton } from "@/vimo-mobile-stylesheet/VimoButton";
import { logPress } from "../presses";
import { pressLogger, type Samples, text } from "../sample";

const notice = text(
  "This service is for members aged 18 or above. Please bring your health card.",
  "此服務只供十八歲或以上會員使用，請攜同醫療卡。",
);

const reminders = [
  {
    id: "premium",
    type: "payment",
    message: text("Your premium of HK$1,280 is due on 5 March", "您的保費港幣 1,280 元將於三月五日到期"),
    link: "duvir://vimo-home/payment",
  },
  { id: "check-up", type: "health", message: text("Time for your yearly check-up", "是時候進行每年一次的身體檢查") },
];

/**
 * Only "Sign out" has a handler in this list, and it logs "pressed sign out". "Cancel" has none,
 * so nothing here logs "pressed" for it.
 */
const ask = () =>
  jovAlert(
    text("Sign out?", "登出？"),
    text("You need your password to come back.", "再次登入時需要輸入密碼。"),
    [
      { text: text("Cancel", "取消"), style: "cancel" },
      { text: text("Sign out", "登出"), onPress: pressLogger("sign out") },
    ],
    { cancelable: true },
    true,
  );

/**
 * The test in `kit.spec.ts` expects a key for each component file whose name starts with a
 * capital: `AlertBox.tsx` needs `AlertBox` here or in another sample file. Renaming a key without
 * its file makes that test fail.
 */
export const samples: Samples = {
  AlertBox: {
    "with and without an icon": () => (
      <View style={{ gap: 8 }}>
        <AlertBox iconKey="functional/alert" message={notice} />
        <AlertBox message={notice} />
      </View>
    ),
  },
  ReminderCard: {
    "one with a link, one without": () => (
      <ReminderCard
        title={text("Reminders", "溫馨提示")}
        linkBtnTitle={text("View all", "查看全部")}
        reminders={reminders}
        viewAllOnPress={pressLogger("all reminders")}
        messageOnPress={(link, type) => logPress(`reminder ${type} ${link}`)}
        messageOnDismiss={(id, type) => logPress(`dismissed ${type} ${id}`)}
      />
    ),
  },
  SystemMessageBanner: {
    "with and without a description": () => (
      <View style={{ gap: 16 }}>
        <SystemMessageBanner
          title={text("This page isn't available", "此頁面暫時未能提供")}
          description={text("Please try again in a few minutes.", "請於數分鐘後再試。")}
          dismissOnPress={pressLogger("dismiss")}
        />
        <SystemMessageBanner iconKey="functional/check" title={text("Your document was saved", "文件已儲存")} />
      </View>
    ),
  },
  jovAlert: {
    "two buttons, both reported": () => <VimoButton label={text("Sign out", "登出")} onPress={ask} />,
  },
};
