import { useDispatch, useSelector } from "react-redux";
import { useScreenEvents } from "@/framework/navigation/useScreenEvents";
import type { RootState } from "@/framework/state";
import {
  fetchReferralStateRequest,
  myPrivilegesGetCustomerState,
} from "@/src/shared/offers/actions/myPrivilegesActions";
import { OfferEnded } from "@/src/shared/offers/OfferEnded";
import {
  getIsGoGreenSurveySubmitted,
  getIsSportsPaOfferFormSubmitted,
  getMyPrivilegesOfferDetails,
  getMyPrivilegesOfferModuleName,
  getSubmittedFormState,
} from "@/src/shared/offers/selectors";
import { DetailsView } from "../components/DetailsView";
import { OfferHeader } from "./OfferHeader";

/** The forms of two campaigns are stored under other names. */
function getIsFormSubmitted(state: RootState, featureId: string): boolean {
  if (featureId === "sportspaoffer") return getIsSportsPaOfferFormSubmitted(state);
  if (featureId === "gogreensurvey") return getIsGoGreenSurveySubmitted(state);
  return getSubmittedFormState(state, featureId);
}

interface Props {
  componentId: string;
  featureId?: string;
}

export function MyPrivilegesOfferDetailsContainer({ componentId, featureId = "" }: Props) {
  const dispatch = useDispatch();
  const offer = useSelector((state: RootState) => getMyPrivilegesOfferDetails(state, featureId));
  const moduleName = useSelector((state: RootState) => getMyPrivilegesOfferModuleName(state, featureId));
  const isFormSubmitted = useSelector((state: RootState) => getIsFormSubmitted(state, featureId));
  useScreenEvents(componentId, {
    // The customer may just have sent the form, or received a referral code.
    componentDidAppear() {
      dispatch(myPrivilegesGetCustomerState());
      if (offer?.privileges?.isReferralBtn) dispatch(fetchReferralStateRequest(featureId));
    },
  });
  if (!offer) return <OfferEnded />;
  return (
    <DetailsView
      screenId="vimo-my-privileges"
      moduleName={moduleName}
      featureId={featureId}
      gaModuleName={featureId}
      renderHeader={() => <OfferHeader offer={offer} isFormSubmitted={isFormSubmitted} />}
    />
  );
}
