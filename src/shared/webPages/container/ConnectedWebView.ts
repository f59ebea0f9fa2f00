import { connect } from "react-redux";
import { VimoWebViewScreen } from "./VimoWebViewScreen";

const { mapStateToProps, mapDispatchToProps } = VimoWebViewScreen;

export const ConnectedWebView = connect(mapStateToProps, mapDispatchToProps)(VimoWebViewScreen);
