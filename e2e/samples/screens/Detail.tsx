// A screen that can be pushed any number of times, on a tab and inside a modal.
import { navigate } from "@/framework/navigation/navigationService";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { t } from "@/framework/texts";
import { Page, Row, Rows, type ScreenProps, useTopBar } from "../components/Page";
import { definition } from "../definition";

export function openDetail(componentId: string, step = 1): void {
  navigate(componentId, detailScreen, t("SAMPLE_STEP", { step }), { step });
}

function Detail(props: ScreenProps & { step?: number }) {
  const { componentId, step = 1 } = props;
  // Sets the title here, too, since a link opens the screen without one.
  useTopBar(props, t("SAMPLE_STEP", { step }));
  return (
    <Page text={t("SAMPLE_STEP_TEXT")}>
      <Rows>
        <Row
          icon="functional/arrow-circle-right"
          label={t("SAMPLE_PUSH")}
          onPress={() => openDetail(componentId, step + 1)}
        />
      </Rows>
    </Page>
  );
}

export const detailScreen = bindScreenInfo(definition.moduleName, "detail")(Detail);
