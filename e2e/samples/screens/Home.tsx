// The first screen of the sample app.
import { useDispatch, useSelector } from "react-redux";
import { navigate, showCustomOverlay, showModal } from "@/framework/navigation/navigationService";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import { t } from "@/framework/texts";
import { getIsLogin } from "@/net/auth/authSelectors";
import { refreshTokenSuccess } from "@/net/auth/tokenActions";
import { fetchToken, readToken } from "@/net/auth/tokenService";
import { uuid } from "@/platform/crypto/uuid";
import { openUrl } from "@/platform/links/links";
import { changeLocale } from "@/src/shared/customer/actions/languageActions";
import { updateAuthPasscode } from "@/src/shared/identity/actions/authActions";
import { Button, Page, Row, Rows, type ScreenProps, useTopBar } from "../components/Page";
import { definition, NOTICE_ID } from "../definition";
import { tabIcons } from "../tabIcons";
import { aloneScreen } from "./Alone";
import { claimScreen } from "./Claim";
import { openDetail } from "./Detail";

/**
 * Signs in without the sign-in page. The sandbox accepts any new code that begins with a customer's user name.
 * Dispatches `refreshTokenSuccess`, since the app would ask for a PIN after a real sign-in. Also stores a made-up PIN:
 * without one, the next start would end the session.
 */
async function signIn(): Promise<void> {
  // The address comes from the login feature's config in the store. Without that config, the
  // defaults avoid an error here, and the address is empty.
  const { accessToken } = store.getState()["vimo-login"]?.config ?? {};
  // The random part makes the code a new one at each press, so a customer can sign in again after
  // a sign-out.
  const reply = await fetchToken(accessToken?.requestAccessTokenApiUrl ?? "", `taiman.chan@example.com:${uuid()}`);
  // Both awaits come before the first dispatch, so a failed request or an unreadable token leaves
  // the store as it was. `sampleLock` unlocks the app on this same action.
  store.dispatch(refreshTokenSuccess(await readToken(reply)));
  store.dispatch(updateAuthPasscode({ passcodeHash: "00", passcodeSalt: "00" }));
}

function Home(props: ScreenProps) {
  const { componentId } = props;
  const dispatch = useDispatch();
  const isLogin = useSelector(getIsLogin);
  // This is the language to change to, not the current one. In "zh", the button reads "English"
  // and sends "en"; in any other language it reads "繁體" and sends "zh".
  const other = useSelector(getLanguage) === "zh" ? { code: "en", name: "English" } : { code: "zh", name: "繁體" };
  useTopBar(props, t("SAMPLE_HOME"), {
    rightButtons: [{ id: "rightBtn", text: other.name }],
    // `useTopBar` renews this handler just when the title changes. The title therefore has to
    // differ between the languages: with the same title in both, the button would keep its old
    // text and send the old code again.
    onPress: () => dispatch(changeLocale(other.code)),
  });
  const [heading, text] = isLogin
    ? [t("SAMPLE_SIGNED_IN"), t("SAMPLE_SIGNED_IN_TEXT")]
    : [t("SAMPLE_WELCOME"), t("SAMPLE_WELCOME_TEXT")];

  // The rows open screens in different ways: by a push, as a modal, as an overlay, and by a link.
  // The link carries no step, so the detail screen starts at its default of 1. The sign-in button
  // goes as soon as the store has a session.
  return (
    <Page heading={heading} text={text}>
      {!isLogin && <Button label={t("SAMPLE_SIGN_IN")} onPress={signIn} />}
      <Rows title={t("SAMPLE_TRY")}>
        <Row icon="functional/arrow-circle-right" label={t("SAMPLE_PUSH")} onPress={() => openDetail(componentId)} />
        <Row icon="functional/document" label={t("SAMPLE_MODAL")} onPress={() => showModal(claimScreen)} />
        <Row icon="functional/notification" label={t("SAMPLE_OVERLAY")} onPress={() => showCustomOverlay(NOTICE_ID)} />
        <Row
          icon="functional/share"
          label={t("SAMPLE_LINK")}
          onPress={() => openUrl(`vivuzizersit://${definition.moduleName}/detail`)}
        />
        <Row
          icon="functional/mobile"
          label={t("SAMPLE_WITHOUT_TABS")}
          onPress={() => navigate(componentId, aloneScreen, t("SAMPLE_ALONE"))}
        />
      </Rows>
    </Page>
  );
}

/**
 * Passes the key of the tab's text, not the text, since this line runs once at import and the
 * language can change later.
 */
export const homeScreen = bindScreenInfo(definition.moduleName, "home", tabIcons.home, { key: "SAMPLE_HOME" })(Home);
