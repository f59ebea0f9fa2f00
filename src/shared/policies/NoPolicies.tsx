import { store } from "@/framework/store/storeIndex";
import { t } from "@/framework/texts";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { Notice, NoticePage } from "@/src/components/Notice";
import { Unavailable } from "@/src/components/Unavailable";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { VimoButton } from "@/vimo-mobile-stylesheet/VimoButton";
import { getErrorSupportDeeplink } from "./selectors";
import "./texts";

const openSupport = () => openIfPossible(deepLinkFormat(getErrorSupportDeeplink(store.getState())));

/**
 * Replaces the list if the customer has no eligible policy. With `onReload`, it says that the policies couldn't be
 * loaded, and has a retry button.
 */
export function NoPolicies({ onReload }: { onReload?(): void }) {
  const reason = onReload ? "UI_INSURANCE_FEATURE_UNAVAILABLE" : "UI_INSURANCE_FEATURE_NO_POLICY";
  const texts = { title: t(`${reason}_TITLE`).trim(), message: t(reason) };
  const support = <VimoButton type="outline" label={t("UI_INSURANCE_CALL_CUSTOMER_SUPPORT")} onPress={openSupport} />;
  return (
    <NoticePage>
      {onReload ? (
        <Unavailable {...texts} onReload={onReload}>
          {support}
        </Unavailable>
      ) : (
        <Notice picture="images/my-policy.png" {...texts}>
          {support}
        </Notice>
      )}
    </NoticePage>
  );
}
