// A modal with its own stack of screens.
import { dismiss } from "@/framework/navigation/navigationService";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { t } from "@/framework/texts";
import { Button, Page, Row, Rows, type ScreenProps, useTopBar } from "../components/Page";
import { definition } from "../definition";
import { openDetail } from "./Detail";

function Claim(props: ScreenProps) {
  const { componentId } = props;
  // The empty list leaves the bar without a left button, so the Close button in the page is the
  // way out that this screen offers.
  useTopBar(props, t("SAMPLE_CLAIM"), { leftButtons: [] });
  return (
    <Page heading={t("SAMPLE_CLAIM_HEADING")} text={t("SAMPLE_CLAIM_TEXT")}>
      <Rows>
        <Row icon="functional/arrow-circle-right" label={t("SAMPLE_PUSH")} onPress={() => openDetail(componentId)} />
      </Rows>
      <Button label={t("SAMPLE_CLOSE")} onPress={() => dismiss(componentId)} />
    </Page>
  );
}

/**
 * Has no icon or text key, since it isn't a tab: Home opens it with `showModal`. Details pushed
 * from it get its `componentId`, and so belong to the modal's stack.
 */
export const claimScreen = bindScreenInfo(definition.moduleName, "claim")(Claim);
