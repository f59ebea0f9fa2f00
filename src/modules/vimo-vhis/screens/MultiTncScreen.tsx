// Terms that the customer has to tick before they can continue. The link that opens the page chooses them.
import { useState } from "react";
import { useSelector } from "react-redux";
import { emptyRecord } from "@/framework/empty";
import { getLanguage } from "@/framework/system/getLanguage";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { canOpenUrl, openUrl } from "@/platform/links/links";
import { TermRow } from "@/src/components/TermRow";
import { getIsStoringConsent, getMultiTnc } from "@/src/shared/stepBonus/selectors";
import type { MultiTncButton } from "@/src/shared/stepBonus/types";
import { TermsPage } from "../components/TermsPage";
import { reportMembership } from "../reports";
import { type TermsPageProps, useTermsPage } from "../useTermsPage";

interface MultiTncProps extends TermsPageProps {
  /** The terms to accept, by id. */
  disclaimers?: Readonly<Record<string, unknown>>;
  policyNumber?: string;
  entityCode?: string;
  isRedirectedFromTrackerList?: string;
}

/** Resolves with false if the link can't be opened. */
async function follow(link: string): Promise<boolean> {
  if (!link || !(await canOpenUrl(link).catch(() => false))) return false;
  return openUrl(link, "app").then(
    () => true,
    () => false,
  );
}

export function MultiTncScreen(props: MultiTncProps) {
  const { componentId, disclaimers = emptyRecord, policyNumber, entityCode, isRedirectedFromTrackerList } = props;
  const language = useSelector(getLanguage);
  const { title, label, message, checkboxes = emptyRecord, buttons = [] } = useSelector(getMultiTnc);
  const isStoringConsent = useSelector(getIsStoringConsent);
  const [ticked, setTicked] = useState<readonly string[]>([]);
  const [isSubmitted, setSubmitted] = useState(false);
  const close = useTermsPage(props);

  const ids = Object.keys(disclaimers);
  const isAllTncChecked = ids.length > 0 && ids.every((id) => ticked.includes(id));
  const tick = (id: string, isOn: boolean) =>
    setTicked((others) => (isOn ? [...others, id] : others.filter((other) => other !== id)));

  const press = async ({ deepLink = {}, actionType }: MultiTncButton) => {
    if (actionType === "closePage") return close();
    setSubmitted(true);
    reportMembership();
    const query = { ...deepLink.query, modalComponentId: componentId };
    const values = {
      policyNumber,
      entityCode,
      isRedirectedFromTrackerList: isRedirectedFromTrackerList ? "true" : "false",
    };
    if (!(await follow(deepLinkFormat({ ...deepLink, query }, language, values)))) setSubmitted(false);
  };

  return (
    <TermsPage
      title={title}
      label={label}
      message={message}
      onClose={close}
      buttons={buttons.map((button) => ({
        label: button.label?.[language] ?? "",
        onPress: () => press(button),
        isBusy: isSubmitted,
        isDisabled: !isAllTncChecked || (isStoringConsent && !isSubmitted),
      }))}
    >
      {Object.values(checkboxes)
        .filter(({ tncId }) => ids.includes(tncId))
        .map((box) => (
          <TermRow
            key={box.tncId}
            title={box.label?.[language] ?? ""}
            linkText={box.title?.[language] ?? ""}
            isOn={ticked.includes(box.tncId)}
            onChange={(isOn) => tick(box.tncId, isOn)}
            onOpen={() => follow(deepLinkFormat(box.deepLink, language))}
          />
        ))}
    </TermsPage>
  );
}
