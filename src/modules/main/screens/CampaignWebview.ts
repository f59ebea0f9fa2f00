import { connect } from "react-redux";
import { VimoWebViewScreen } from "@/src/shared/webPages/container/VimoWebViewScreen";

const { mapStateToProps, mapDispatchToProps } = VimoWebViewScreen;

export const CampaignWebview = connect(mapStateToProps, mapDispatchToProps)(VimoWebViewScreen);
