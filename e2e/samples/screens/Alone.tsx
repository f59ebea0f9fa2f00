import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { t } from "@/framework/texts";
import { Page, Row, Rows, type ScreenProps } from "../components/Page";
import { definition } from "../definition";
import { openDetail } from "./Detail";

function Alone({ componentId }: ScreenProps) {
  return (
    <Page text={t("SAMPLE_ALONE_TEXT")}>
      <Rows>
        <Row icon="functional/arrow-circle-right" label={t("SAMPLE_PUSH")} onPress={() => openDetail(componentId)} />
      </Rows>
    </Page>
  );
}

export const aloneScreen = bindScreenInfo(definition.moduleName, "alone", undefined, { hideBottomTabs: true })(Alone);
