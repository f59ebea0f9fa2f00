// A screen without tabs. Here the chat has a floating button that customers can drag.
import { useEffect } from "react";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { t } from "@/framework/texts";
import {
  showLiveChatButton,
  withFloatingActionButton,
} from "@/src/modules/live-chat-button/floatingButton/withFloatingActionButton";
import type { FloatingButtonHost } from "@/src/modules/live-chat-button/types";
import { Page, Row, Rows, type ScreenProps } from "../components/Page";
import { definition } from "../definition";
import { openDetail } from "./Detail";

/**
 * Takes the props of a `FloatingButtonHost` besides those of a screen, which is why the export
 * below wraps it in `withFloatingActionButton`.
 */
function Alone(props: ScreenProps & FloatingButtonHost) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for the screen
  useEffect(() => {
    // Shows the bar through the host's prop instead of `useTopBar`. The title isn't set here: Home
    // passes it when it opens the screen.
    props.setNavigationTopBarVisible(true);
    showLiveChatButton(props);
  }, []);
  return (
    <Page text={t("SAMPLE_ALONE_TEXT")}>
      <Rows>
        <Row
          icon="functional/arrow-circle-right"
          label={t("SAMPLE_PUSH")}
          onPress={() => openDetail(props.componentId)}
        />
      </Rows>
    </Page>
  );
}

/**
 * The tabs are hidden by the inner binding, and the button is added around the bound screen, so
 * the registry gets the outer result.
 */
export const aloneScreen = withFloatingActionButton(
  bindScreenInfo(definition.moduleName, "alone", undefined, { hideBottomTabs: true })(Alone),
);
