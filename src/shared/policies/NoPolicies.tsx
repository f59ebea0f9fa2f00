import { t } from "@/framework/texts";
import { Notice, NoticePage } from "@/src/components/Notice";
import { Unavailable } from "@/src/components/Unavailable";
import { VimoButton } from "@/vimo-mobile-stylesheet/VimoButton";
import { openSupport } from "./openSupport";
import "./texts";

/** In place of the list: no policy is eligible, or nobody could find out. Then `onReload` asks again. */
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
