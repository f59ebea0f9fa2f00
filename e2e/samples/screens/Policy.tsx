/*
 * Shows the facts of one policy. Just the number depends on the row that was pressed; the end date
 * and the premium are the same for each policy.
 */
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { t } from "@/framework/texts";
import { Facts, Page } from "../components/Page";
import { definition } from "../definition";

/**
 * Opened without a number, the screen still renders, with that value left blank.
 */
function Policy({ number = "" }: { number?: string }) {
  return (
    <Page>
      <Facts
        facts={[
          [t("SAMPLE_POLICY_NUMBER"), number],
          [t("SAMPLE_POLICY_UNTIL"), "31/12/2027"],
          [t("SAMPLE_POLICY_PREMIUM"), "HK$1,280"],
        ]}
      />
    </Page>
  );
}

export const policyScreen = bindScreenInfo(definition.moduleName, "policy")(Policy);
