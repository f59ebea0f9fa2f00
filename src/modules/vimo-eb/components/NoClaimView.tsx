import { pop } from "@/framework/navigation/navigationService";
import { t } from "@/framework/texts";
import { NetworkErrorView } from "@/src/components/NetworkErrorView";

/** Shown when a link has opened a step without a policy or a claim. */
export const NoClaimView = ({ componentId }: { componentId: string }) => (
  <NetworkErrorView customMessage={t("UI_DEEPLINK_NAVIGATION_ERROR_TITLE")} onPressOK={() => pop(componentId)} />
);
