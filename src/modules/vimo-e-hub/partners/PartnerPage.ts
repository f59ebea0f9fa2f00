import { connect } from "react-redux";
import { VimoWebViewScreen } from "@/src/modules/vimo-webview/container/VimoWebViewScreen";

const { mapStateToProps, mapDispatchToProps } = VimoWebViewScreen;

export const PartnerPage = connect(mapStateToProps, mapDispatchToProps)(VimoWebViewScreen);
