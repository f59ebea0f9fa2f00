/*
 * Shows a customer's details and a button to sign out. The name and the address are constants, not
 * read from the session, so they stay the same whoever signs in.
 */
import { useDispatch, useSelector } from "react-redux";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { getLanguage } from "@/framework/system/getLanguage";
import { t } from "@/framework/texts";
import { signOut } from "@/net/auth/tokenActions";
import { Button, Facts, Page, type ScreenProps, useTopBar } from "../components/Page";
import { definition } from "../definition";
import { tabIcons } from "../tabIcons";

function Settings(props: ScreenProps) {
  const dispatch = useDispatch();
  // Called for its subscription alone: a change of language renders the labels and the bar's title
  // again.
  useSelector(getLanguage);
  useTopBar(props, t("SAMPLE_SETTINGS"));
  return (
    <Page>
      <Facts
        facts={[
          [t("SAMPLE_NAME"), "Chan Tai Man"],
          [t("SAMPLE_EMAIL"), "taiman@example.com"],
        ]}
      />
      <Button label={t("SAMPLE_SIGN_OUT")} onPress={() => dispatch(signOut(false))} />
    </Page>
  );
}

export const settingsScreen = bindScreenInfo(definition.moduleName, "settings", tabIcons.settings, {
  key: "SAMPLE_SETTINGS",
})(Settings);
