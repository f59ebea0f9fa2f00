/*
 * Shows the store's start page in a web view, by overriding parts of `VimoWebViewScreen`.
 * `mapStateToProps` puts the address into the props, `getUrl` hands it to the base class, and each
 * appearance is also reported to the store.
 */
import { connect } from "react-redux";
import { VIMO_HOME_REVAMP_APPEARED } from "@/framework/actionTypes";
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import type { ContainerProps } from "@/src/modules/vimo-webview/container/types";
import { VimoWebViewScreen } from "@/src/modules/vimo-webview/container/VimoWebViewScreen";
import { getStartPageUrl } from "../selectors";

interface Props extends ContainerProps {
  startPageUrl: string;
}

class HomePageScreen extends VimoWebViewScreen<Props> {
  /**
   * The base class's props are spread first, so `isHideTopbar` is true whatever they contain.
   */
  static override mapStateToProps = (state: RootState) => ({
    ...VimoWebViewScreen.mapStateToProps(state),
    startPageUrl: getStartPageUrl(state),
    // Its close button would lead out of the app.
    isHideTopbar: true,
  });

  override componentDidAppear(): void {
    super.componentDidAppear();
    store.dispatch({ type: VIMO_HOME_REVAMP_APPEARED });
  }

  override getUrl(): string {
    return this.props.startPageUrl;
  }

  /** The key leaves the app, which asks first. */
  override handleBackPress(): boolean {
    return false;
  }
}

/**
 * `mapDispatchToProps` isn't declared above. It's a static member inherited from the base class.
 */
const { mapStateToProps, mapDispatchToProps } = HomePageScreen;

export const HomePage = connect(mapStateToProps, mapDispatchToProps)(HomePageScreen);
