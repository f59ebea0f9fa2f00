import { useState } from "react";
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useDispatch, useSelector } from "react-redux";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { dismiss } from "@/framework/navigation/navigationService";
import { store } from "@/framework/store/storeIndex";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { t } from "@/framework/texts";
import { isWebUrl } from "@/net/webAddress";
import { canOpenUrl, type Origin, openUrl } from "@/platform/links/links";
import { markHandled } from "@/platform/markHandled";
import { type HtmlLink, HtmlView } from "@/platform/webView/HtmlView";
import { AvatarHeader } from "@/src/components/AvatarHeader";
import { ConsentButtons } from "@/src/components/ConsentButtons";
import { putTncDisclaimerState } from "@/src/shared/customer/actions/tncDisclaimerStateActions";
import { getReadTncDisclaimerIds } from "@/src/shared/customer/selectors";
import { isPDF } from "@/src/shared/webPages/container/linkRouting";
import { openPageDocument } from "@/src/shared/webPages/container/pageDocument";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { useStatusBar } from "@/src/utils/useStatusBar";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { messagePage } from "../components/messagePage";
import { TncCheckbox, TncToggle } from "../components/TncItems";
import { canPress, mustSaveConsent } from "../consent";
import type { ShownButton, ShownTncItem, TransitionModalProps } from "../disclaimerProps";
import { reportAcceptance } from "../reports";
import "@/framework/buttonTexts";

interface Props extends TransitionModalProps {
  componentId: string;
  /** The origin of the links that the disclaimer opens. */
  origin: Origin;
}

/** Shows no error if the document is missing: the customer only sees the disclaimer again. */
function openPDF(address: string): void {
  markHandled(openPageDocument(address, { encoded: [], hasCustomer: getIsUnlocked(store.getState()) }));
}

function useConsent(props: Props) {
  const { id } = props;
  const isAccepted = useSelector(getReadTncDisclaimerIds).includes(id);
  const [agreed, setAgreed] = useState<ReadonlySet<string>>(new Set());

  function change(tncId: string, isOn: boolean): void {
    if (isOn) reportAcceptance(id);
    const others = [...agreed].filter((other) => other !== tncId);
    setAgreed(new Set(isOn ? [...others, tncId] : others));
  }
  return { consent: { isAccepted, agreed }, change };
}

/** Closes the disclaimer. Then opens the button's link, unless the button only closes, or nothing can open the link. */
async function leave({ componentId, id, origin }: Props, { actionType, deepLink }: ShownButton): Promise<void> {
  if (actionType === "closePage") return dismiss(componentId);
  reportAcceptance(id);
  const canOpen = await canOpenUrl(deepLink).catch(() => false);
  await dismiss(componentId);
  if (canOpen) await openUrl(deepLink, origin);
}

export function TransitionModal(props: Props) {
  const { componentId, id, title, message, header, description, buttons, tncCheckboxes, tncToggles, origin } = props;
  const dispatch = useDispatch();
  const { consent, change } = useConsent(props);
  useStatusBar(componentId, "light");
  const { top } = useSafeAreaInsets();
  const [isScrolled, setScrolled] = useState(false);

  const press = (button: ShownButton) => {
    if (mustSaveConsent(button, props, consent)) dispatch(putTncDisclaimerState({ tncId: id }));
    markHandled(leave(props, button));
  };

  /**
   * Opens a link in the message. Returns true if the linked page may replace the message instead. The links on that
   * page are handled here, too, so all links count as untrusted.
   */
  const follow = ({ url }: HtmlLink): boolean => {
    const address = deepLinkParse(url);
    if (!isWebUrl(url) || address.query.target === "blank") openIfPossible(url, "foreign");
    else if (isPDF(address)) openPDF(url);
    else return true;
    return false;
  };

  const termProps = (item: ShownTncItem) => ({
    item,
    isOn: consent.agreed.has(item.tncId),
    onChange: (isOn: boolean) => change(item.tncId, isOn),
    origin,
  });
  return (
    <View style={styles.page}>
      <ScrollView
        bounces={false}
        onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > 0)}
        scrollEventThrottle={16}
        contentContainerStyle={styles.content}
      >
        <AvatarHeader title={title} height={208} closeLabel={t("UI_CLOSE")} onClose={() => dismiss(componentId)} />
        {message ? (
          <View style={styles.message}>
            <HtmlView fill html={messagePage(message)} onLink={follow} />
          </View>
        ) : null}
        <View style={styles.rest}>
          {header ? <JovText style={styles.header}>{header}</JovText> : null}
          {description ? <JovText style={styles.description}>{description}</JovText> : null}
          {!consent.isAccepted && tncCheckboxes.map((item) => <TncCheckbox key={item.tncId} {...termProps(item)} />)}
          {!consent.isAccepted && tncToggles.map((item) => <TncToggle key={item.tncId} {...termProps(item)} />)}
        </View>
      </ScrollView>
      {/* Keeps the white texts of the status bar readable over the page. */}
      {isScrolled && <View style={[styles.top, { height: top }]} />}
      <ConsentButtons
        buttons={buttons.map((button) => ({
          label: button.label,
          onPress: () => press(button),
          isDisabled: !canPress(button, props, consent),
          // Only the buttons that continue are filled, so that they stand out.
          isOutlined: button.actionType === "pdf" || button.actionType === "closePage",
        }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1 },
  top: { position: "absolute", top: 0, left: 0, right: 0, backgroundColor: "$vimoAppColor" },
  // The message scrolls by itself. Small phones would have no room left for it, so the page scrolls there, too.
  message: { flex: 1, minHeight: 240, paddingTop: 16, paddingHorizontal: 20 },
  rest: { gap: 16, padding: 20 },
  header: { color: "$textColor", fontSize: "$fontSizeH3", fontWeight: "600", lineHeight: 27, textAlign: "center" },
  description: { color: "$textColor", lineHeight: 23 },
});
