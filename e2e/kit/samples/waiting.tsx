import { ErrorPage } from "@/src/components/ErrorPage";
import { LoadingView } from "@/src/components/LoadingView";
import { NetworkErrorView } from "@/src/components/NetworkErrorView";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { CacheImage } from "@/vimo-mobile-stylesheet/CacheImage";
import { LoadingOverlay } from "@/vimo-mobile-stylesheet/LoadingOverlay";
import { pressed, type Samples, Screen, text } from "../sample";

const PICTURE = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 4 2"><path fill="#a5d8bf" d="M0 0h4v2H0z"/></svg>')}`;

export const samples: Samples = {
  LoadingView: {
    default: () => (
      <Screen height={120}>
        <LoadingView />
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
  NetworkErrorView: {
    "with a second button": () => (
      <Screen height={640}>
        <NetworkErrorView
          onPressOK={pressed("OK")}
          buttonText={text("Reload", "重新載入")}
          onReload={pressed("reload")}
        />
      </Screen>
    ),
    "while it tries again": () => (
      <Screen height={480}>
        <NetworkErrorView onPressOK={pressed("OK")} loading />
      </Screen>
    ),
  },
  ErrorPage: {
    default: () => (
      <Screen height={480}>
        <ErrorPage buttons={[{ label: text("Retry", "重試"), onPress: pressed("retry") }]}>
          <JovText style={{ margin: 24, textAlign: "center" }}>
            {text("We couldn't start the app.", "未能啟動應用程式。")}
          </JovText>
        </ErrorPage>
      </Screen>
    ),
  },
  CacheImage: {
    "a picture, and none": () => [PICTURE, ""].map((uri) => <CacheImage key={uri} uri={uri} style={{ height: 60 }} />),
  },
};
