import { connect } from "react-redux";
import { VimoWebViewScreen } from "@/src/modules/vimo-webview/container/VimoWebViewScreen";

const { mapStateToProps, mapDispatchToProps } = VimoWebViewScreen;

export const CampaignWebview = connect(mapStateToProps, mapDispatchToProps)(VimoWebViewScreen);
