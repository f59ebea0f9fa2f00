/*
 * Lists the sample policies and opens the one that is pressed. The list holds text keys, which are
 * translated at each render, and fixed numbers. The pressed row's number goes to the policy screen
 * as a prop, and its name as the title.
 */
import { useSelector } from "react-redux";
import { navigate } from "@/framework/navigation/navigationService";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { getLanguage } from "@/framework/system/getLanguage";
import { t } from "@/framework/texts";
import { Page, Row, Rows, type ScreenProps, useTopBar } from "../components/Page";
import { definition } from "../definition";
import { tabIcons } from "../tabIcons";
import { policyScreen } from "./Policy";

/**
 * `as const` keeps the keys and icon names as literal types. As plain strings, they wouldn't fit
 * the icon type of `Row`.
 */
const policies = [
  { key: "SAMPLE_POLICY_HOME", number: "HM-204118", icon: "functional/home" },
  { key: "SAMPLE_POLICY_TRAVEL", number: "TR-771902", icon: "functional/luggage" },
  { key: "SAMPLE_POLICY_MOTOR", number: "MT-350067", icon: "functional/car" },
] as const;

function Cover(props: ScreenProps) {
  // The value isn't used. The subscription renders the screen again when the language changes, so
  // that `t` and the bar's title follow.
  useSelector(getLanguage);
  useTopBar(props, t("SAMPLE_COVER"));
  return (
    <Page text={t("SAMPLE_COVER_TEXT")}>
      <Rows>
        {policies.map(({ key, number, icon }) => (
          <Row
            key={key}
            icon={icon}
            label={t(key)}
            detail={number}
            onPress={() => navigate(props.componentId, policyScreen, t(key), { number })}
          />
        ))}
      </Rows>
    </Page>
  );
}

export const coverScreen = bindScreenInfo(definition.moduleName, "cover", tabIcons.cover, { key: "SAMPLE_COVER" })(
  Cover,
);
