/*
 * These samples show what a user sees while content loads or after it fails: spinners, overlays,
 * placeholders, error pages and notices. Views meant to fill a screen are put in a Screen of fixed
 * height, which gives them an area to fill without taking over the page. Buttons only log their
 * presses, so no sample really reloads or goes back.
 */
import { APIErrorView } from "@/src/components/APIErrorView";
import { ErrorPage } from "@/src/components/ErrorPage";
import { LoadingCardPlaceholder } from "@/src/components/LoadingCardPlaceholder";
import { LoadingFeaturesIconPlaceholder } from "@/src/components/LoadingFeaturesIconPlaceholder";
import { LoadingFeaturesRowPlaceholder } from "@/src/components/LoadingFeaturesRowPlaceholder";
import { LoadingHeadingPlaceholder } from "@/src/components/LoadingHeadingPlaceholder";
import { LoadingView } from "@/src/components/LoadingView";
import { NetworkErrorView } from "@/src/components/NetworkErrorView";
import { Notice } from "@/src/components/Notice";
import { RoundBackButton } from "@/src/components/RoundBackButton";
import { Unavailable } from "@/src/components/Unavailable";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { LoadingOverlay } from "@/vimo-mobile-stylesheet/LoadingOverlay";
import { LoadingView as KitLoadingView } from "@/vimo-mobile-stylesheet/LoadingView";
import { FullWidth, pressLogger, type Samples, Screen, text } from "../sample";

export const samples: Samples = {
  LoadingView: {
    // Two components are called LoadingView, one of the app and one of the stylesheet kit. The
    // second is imported as KitLoadingView, so take care which one a change is meant for.
    default: () => (
      <Screen height={120}>
        <LoadingView />
      </Screen>
    ),
    "the kit's, which is transparent": () => (
      <Screen height={120}>
        <KitLoadingView />
      </Screen>
    ),
  },
  LoadingOverlay: {
    default: () => (
      <Screen height={160}>
        <LoadingOverlay />
      </Screen>
    ),
  },
  RoundBackButton: {
    // The style places the button 8 from the top and left of its 48-high screen.
    default: () => (
      <Screen height={48}>
        <RoundBackButton onPress={pressLogger("back")} style={{ top: 8, left: 8 }} />
      </Screen>
    ),
  },
  NetworkErrorView: {
    "with a second button, on the smallest phone": () => (
      <Screen height={568}>
        <NetworkErrorView
          onPressOK={pressLogger("OK")}
          buttonText={text("Reload", "重新載入")}
          onReload={pressLogger("reload")}
        />
      </Screen>
    ),
    "while it tries again": () => (
      <Screen height={520}>
        <NetworkErrorView onPressOK={pressLogger("OK")} loading />
      </Screen>
    ),
  },
  APIErrorView: {
    // Drawn without a Screen, so its height comes from its own content and the page around it.
    default: () => <APIErrorView onPress={pressLogger("here")} />,
  },
  Unavailable: {
    default: () => <Unavailable onReload={pressLogger("reload")} />,
  },
  Notice: {
    "with a button": () => (
      <Notice
        picture="/assets/images/exclusive-offers.png"
        message={text("This offer has ended.", "此優惠已結束。")}
        button={{ label: text("See all offers", "查看所有優惠"), onPress: pressLogger("offers") }}
      />
    ),
  },
  ErrorPage: {
    // The message is passed as children and the buttons as a list, so the page itself supplies
    // neither wording. The single Retry button logs "retry" and leaves the page as it is.
    default: () => (
      <Screen height={480}>
        <ErrorPage buttons={[{ label: text("Retry", "重試"), onPress: pressLogger("retry") }]}>
          <JovText style={{ margin: 24, textAlign: "center" }}>
            {text("We couldn't start the app.", "未能啟動應用程式。")}
          </JovText>
        </ErrorPage>
      </Screen>
    ),
  },
  LoadingCardPlaceholder: {
    // FullWidth gives the placeholder the same frame as the heading placeholder below, while the
    // two feature placeholders are drawn without it.
    default: () => (
      <FullWidth>
        <LoadingCardPlaceholder />
      </FullWidth>
    ),
  },
  LoadingFeaturesIconPlaceholder: { default: () => <LoadingFeaturesIconPlaceholder /> },
  LoadingFeaturesRowPlaceholder: { default: () => <LoadingFeaturesRowPlaceholder /> },
  LoadingHeadingPlaceholder: {
    default: () => (
      <FullWidth>
        <LoadingHeadingPlaceholder />
      </FullWidth>
    ),
  },
};
