import { useDispatch } from "react-redux";
import type { RootState } from "@/framework/state";
import { getPostLoginModuleConfig } from "@/framework/system/systemSelectors";
import { t } from "@/framework/texts";
import { Notice, NoticePage } from "@/src/components/Notice";
import { goToTab } from "@/src/utils/goToTab";
import { setTabState } from "./actions/myPrivilegesActions";
import "./texts";

/** Returns true if the settings still name the partner. The registries also keep the pages of removed partners. */
export const isPartnerOffered = (state: RootState, moduleName = ""): boolean =>
  Object.hasOwn(getPostLoginModuleConfig(state).modules ?? {}, moduleName);

/** Shown when an old message or link opens an offer that has ended. */
export function OfferEnded() {
  const dispatch = useDispatch();
  const seeOffers = () => {
    dispatch(setTabState({ tabState: "offers" }));
    goToTab("vimo-my-privileges");
  };
  return (
    <NoticePage>
      <Notice
        picture="/assets/images/exclusive-offers.png"
        message={t("UI_MY_PRIVILEGES_NOT_OFFERED")}
        button={{ label: t("UI_MY_PRIVILEGES_SEE_OFFERS"), onPress: seeOffers }}
      />
    </NoticePage>
  );
}
