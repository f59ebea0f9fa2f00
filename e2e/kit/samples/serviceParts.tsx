// Components from src/components/ that several features share.
import type { ReactNode } from "react";
import { View } from "react-native";
import { Provider } from "react-redux";
import { store } from "@/framework/store/storeIndex";
import { AppVersions } from "@/src/components/AppVersions";
import { AskVimo } from "@/src/components/AskVimo";
import { AssetPicture } from "@/src/components/AssetPicture";
import { AvatarHeader } from "@/src/components/AvatarHeader";
import { ChatPicture } from "@/src/components/ChatPicture";
import { ConfiguredHtml } from "@/src/components/ConfiguredHtml";
import { ConsentButtons } from "@/src/components/ConsentButtons";
import { ContactCard } from "@/src/components/ContactCard";
import { LoopingPager } from "@/src/components/LoopingPager";
import { NextPageButton } from "@/src/components/NextPageButton";
import { okAndReloadButtons, PageButtons } from "@/src/components/PageButtons";
import { PopUpBackdrop } from "@/src/components/PopUpBackdrop";
import { TermRow } from "@/src/components/TermRow";
import { VimoSwitch } from "@/src/components/VimoSwitch";
import { logPress } from "../presses";
import { FullWidth, pressLogger, type Samples, Screen, text } from "../sample";

/**
 * Width in common to the pager and the clipping box around it. They must stay equal: with a wider
 * box part of the next page would show, and with a narrower one the current page would be cut off.
 * The box of the next-page button uses it too, so both samples line up.
 */
const PAGE = 280;

/** For components that read the app's state. */
const WithState = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

/**
 * Only AppVersions and AvatarHeader are wrapped in WithState; they share the one app store, so a
 * change made to it through one is seen by the other. In ConsentButtons the disabled and the busy
 * button both log "nothing", so that word in the log means a press got through. PopUpBackdrop
 * comes before the card among its siblings, which puts the card on top of it. NextPageButton
 * counts from zero: index 1 of the titles "1", "2", "3" is the second, "2".
 */
export const samples: Samples = {
  AppVersions: {
    "with the device": () => (
      <WithState>
        <AppVersions deviceId="0A1B2C3D-0000-4000-8000-00000000000F" />
      </WithState>
    ),
  },
  AskVimo: { default: () => <AskVimo /> },
  AssetPicture: {
    "of the app": () => <AssetPicture name="/assets/images/vimo-smile-glasses.png" style={{ width: 80, height: 80 }} />,
  },
  ChatPicture: { "the app's own": () => <ChatPicture /> },
  AvatarHeader: {
    "with a title": () => (
      <FullWidth>
        <WithState>
          <AvatarHeader
            title={text("Before you go on", "繼續之前")}
            height={160}
            closeLabel={text("Close", "關閉")}
            onClose={pressLogger("close")}
          />
        </WithState>
      </FullWidth>
    ),
  },
  ConsentButtons: {
    "of every kind": () => (
      <FullWidth>
        <ConsentButtons
          buttons={[
            { label: text("Accept", "接受"), onPress: pressLogger("accept") },
            { label: text("Read first", "先閱讀"), onPress: pressLogger("read"), isOutlined: true },
            { label: text("Not yet", "未能使用"), onPress: pressLogger("nothing"), isDisabled: true },
            { label: text("Sending", "提交中"), onPress: pressLogger("nothing"), isBusy: true },
          ]}
        />
      </FullWidth>
    ),
  },
  ConfiguredHtml: {
    "a list with a link": () => (
      <FullWidth>
        <ConfiguredHtml
          html={text(
            '<p>Bring to your visit:</p><ul><li>Your identity card</li><li>The <a href="https://jov.example/form">referral letter</a></li></ul>',
            '<p>就診時請帶備：</p><ul><li>身份證明文件</li><li><a href="https://jov.example/form">轉介信</a></li></ul>',
          )}
          onLink={({ url }) => {
            // The handler takes only the url out of what it is given. A press on the referral
            // letter in the list therefore logs "link to" and the address written in the html, in
            // whichever language is showing.
            logPress(`link to ${url}`);
            // The handler opens nothing itself: it logs the address and answers false for every
            // link, whatever its url.
            return false;
          }}
        />
      </FullWidth>
    ),
  },
  ContactCard: {
    "by phone, mail and post": () => (
      <ContactCard
        phone="(852) 2519 0000"
        phoneLabel="(852) 2519 0000"
        email="service@jov.example"
        emailLabel="service@jov.example"
        address={text("12 Harbour Road, Wan Chai", "灣仔港灣道 12 號")}
        onContact={(method) => logPress(`contact by ${method}`)}
      />
    ),
  },
  PopUpBackdrop: {
    "around a card": () => (
      <Screen height={80}>
        <PopUpBackdrop onPress={pressLogger("beside")} />
        <View style={{ height: 48, margin: 16, backgroundColor: "#00008f" }} />
      </Screen>
    ),
  },
  LoopingPager: {
    "two pages": () => (
      <View style={{ width: PAGE, overflow: "hidden" }}>
        <LoopingPager width={PAGE} dwell={3000} style={{ height: 48 }} onTurn={(index) => logPress(`page ${index}`)}>
          <View style={{ height: 48, backgroundColor: "#00008f" }} />
          <View style={{ height: 48, backgroundColor: "#f07662" }} />
        </LoopingPager>
      </View>
    ),
  },
  NextPageButton: {
    "on the second of three": () => (
      <View style={{ width: PAGE, height: 40 }}>
        <NextPageButton titles={["1", "2", "3"]} index={1} onPress={(next) => logPress(`next ${next}`)} />
      </View>
    ),
  },
  PageButtons: {
    "OK and reload": () => (
      <PageButtons
        buttons={okAndReloadButtons({
          onPressOK: pressLogger("OK"),
          buttonText: text("Reload", "重試"),
          onReload: pressLogger("reload"),
        })}
      />
    ),
  },
  TermRow: {
    "with a note": () => (
      <TermRow
        title={text("Critical Illness Protector", "危疾保障計劃")}
        note="PN: 501-2345678"
        linkText={text("Terms and Conditions", "條款及細則")}
        isOn
        onChange={pressLogger("box")}
        onOpen={pressLogger("terms")}
      />
    ),
  },
  VimoSwitch: {
    // A bare value attribute means true. The sample keeps no state, so a press is logged but the
    // value passed in stays true on every later render.
    on: () => <VimoSwitch accessibilityLabel={text("Reminders", "提示")} value onValueChange={pressLogger("switch")} />,
    // Leaves value out instead of passing false, so this sample also covers how the switch treats
    // an undefined value. As with the one above, a press only reaches the log.
    off: () => <VimoSwitch accessibilityLabel={text("Reminders", "提示")} onValueChange={pressLogger("switch")} />,
  },
};
