// The page of a partner service or an offer. All its content comes from the configuration.
import { type ReactNode, useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { GOOGLE_ANALYTICS } from "@/framework/actionTypes";
import { ehubCardViewRegistry } from "@/framework/registries";
import type { RootState } from "@/framework/state";
import { LoadingView } from "@/src/components/LoadingView";
import { getIsDetailsPageInfoLoading, getReferralEnrollmentLoading } from "@/src/shared/offers/selectors";
import { fetchEhubPayload } from "@/src/shared/partners/actions/ehubActions";
import { getEHubAuthTokenAPIEndpoint, getIsAuthTokenLoading } from "@/src/shared/partners/selectors";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { getBanners } from "../privilegesSelectors";
import { Banners } from "./details/Banners";
import { containerPadding } from "./details/blockStyles";
import { Enquiry, HowToUse, MorePrivileges, Remark, Terms } from "./details/Closing";
import { ContentSections } from "./details/ContentSections";
import { ButtonRemark, Description, ServiceCards, TopDownloads } from "./details/Introduction";
import { PriceList } from "./details/PriceList";
import { Provider } from "./details/Provider";
import { type DetailsPage, type DetailsProps, useDetailsPage } from "./details/page";
import { reportBanner } from "./details/reportBanner";
import { StandardHeader } from "./details/StandardHeader";
import { useHorizontalScrollReport, useVerticalScrollReport } from "./details/scrollDepth";
import { JovScrollView } from "./scrollAnchors";

interface Props extends DetailsProps {
  /** The id of an offer. The loading view covers the page until the offer's referral status has loaded. */
  featureId?: string;
  renderHeader?(): ReactNode;
}

/** Returns true if the page needs a token from the partner. Only partners with a card in the hub issue tokens. */
const getHasTicket = (state: RootState, moduleName: string): boolean =>
  getEHubAuthTokenAPIEndpoint(state, moduleName) !== "" && ehubCardViewRegistry.get().has(moduleName);

function useIsLoading(moduleName: string, featureId: string): boolean {
  const isStageAwaited = useSelector((state: RootState) => getIsDetailsPageInfoLoading(state, moduleName));
  const isReferralLoading = useSelector((state: RootState) => getReferralEnrollmentLoading(state, featureId));
  const isEhubPayloadLoading = useSelector((state: RootState) => getIsAuthTokenLoading(state, moduleName));
  return isStageAwaited || isReferralLoading || isEhubPayloadLoading;
}

/** Reports each visit to analytics. Fetches the partner's token if the page needs one. */
function useVisit(page: DetailsPage): void {
  const { moduleName, screenId, path } = page;
  const dispatch = useDispatch();
  const atFirst = useRef(page);
  const hasTicket = useSelector((state: RootState) => getHasTicket(state, moduleName));
  useEffect(() => {
    if (!screenId) return;
    dispatch({ type: GOOGLE_ANALYTICS, payload: { screen: path } });
    reportBanner(atFirst.current, "display", getBanners(atFirst.current.source)[0]);
  }, [screenId, path, dispatch]);
  useEffect(() => {
    if (hasTicket) dispatch(fetchEhubPayload(moduleName));
  }, [hasTicket, moduleName, dispatch]);
}

export function DetailsView({ featureId = "", renderHeader, ...props }: Props) {
  const page = useDetailsPage(props);
  const isLoading = useIsLoading(props.moduleName, featureId);
  const handleScroll = useVerticalScrollReport(page);
  const handleHorizontalScroll = useHorizontalScrollReport(page);
  const [selectedSubFeature, siaDropdownChangeHandler] = useState("1");
  useVisit(page);

  return (
    <View style={styles.page}>
      {isLoading ? <LoadingView style={styles.cover} /> : null}
      <JovScrollView scrollEventThrottle={16} onScroll={handleScroll}>
        <View style={styles.inset}>
          {renderHeader ? renderHeader() : <StandardHeader page={page} />}
          <Description page={page} />
          <TopDownloads page={page} />
          <ServiceCards page={page} />
          <ButtonRemark page={page} />
          <Provider page={page} />
          <PriceList page={page} />
          <Banners page={page} />
        </View>
        <ContentSections
          page={page}
          dropdown={{ selectedSubFeature, siaDropdownChangeHandler, handleHorizontalScroll }}
        />
        <View style={styles.inset}>
          <HowToUse page={page} />
          <Remark page={page} />
          <Enquiry page={page} />
          <Terms page={page} />
          <MorePrivileges page={page} />
        </View>
        <View style={styles.end} />
      </JovScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "$white" },
  cover: { backgroundColor: "rgba(255, 255, 255, 0.5)" },
  inset: { paddingHorizontal: containerPadding },
  end: { height: 32 },
});
