import type { ComponentProps } from "react";
import { connect } from "react-redux";
import { VimoWebViewScreen } from "@/src/shared/webPages/container/VimoWebViewScreen";

const { mapStateToProps, mapDispatchToProps } = VimoWebViewScreen;
const Container = connect(mapStateToProps, mapDispatchToProps)(VimoWebViewScreen);

type Props = ComponentProps<typeof Container> & { webViewSource?: { uri: string } };

/** Shows the page of a service. */
export const WebView = ({ webViewSource, ...props }: Props) => <Container {...props} webViewUrl={webViewSource?.uri} />;
