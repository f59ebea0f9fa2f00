// The screen on which the customer accepts the terms. If the app asks for them, the only other way out is the sign-out.
import { useCallback, useEffect, useState } from "react";
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useDispatch, useSelector } from "react-redux";
import { dismiss, dismissAllModals, mergeOptions, pop } from "@/framework/navigation/navigationService";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { t } from "@/framework/texts";
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";
import { resolveMultiLangStringByLang, resolveMultiLangStringByState } from "@/net/multiLanguage";
import { LiveRegion } from "@/platform/accessibility/LiveRegion";
import { confirmSignOut } from "@/src/shared/identity/confirmSignOut";
import { getCustomersState } from "@/src/shared/webPages/selectors";
import { useBackKey } from "@/src/utils/useBackKey";
import { getIcon } from "@/vimo-mobile-stylesheet/app/getIcon";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { Spinner } from "@/vimo-mobile-stylesheet/app/Spinner";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { putTncStateRequest } from "../actions/tncActions";
import { LinkedTermRow } from "../components/LinkedTermRow";
import { definition } from "../definition";
import { getButtonLabel, getTerms, getTitle, getTncError, getTncState, getTncStateFetchTime } from "../selectors";
import { isAccepted, recordToEdit, toggleTerm } from "../termsRules";

interface Props extends TopBarProps {
  componentId: string;
  /** True if the app asks for the terms. A link only shows them. */
  isModal?: boolean;
}

/** If the app asks for the terms, the close button and the back button sign the customer out. */
function useCloseButton({ componentId, isModal, mergeTopNavBarOptions }: Props): void {
  const leave = useCallback(async () => {
    if (!isModal) return pop(componentId);
    // Waits for the sign-out before it closes the screen: the one behind it would ask for the terms again.
    if (await confirmSignOut()) await dismissAllModals();
  }, [componentId, isModal]);

  useEffect(() => {
    const topBar = {
      visible: true,
      leftButtons: [],
      rightButtons: [{ id: "closeBtn", icon: getIcon({ name: "close" }) }],
      onPress: leave,
    };
    mergeOptions({ componentId, mergeTopNavBarOptions }, { topBar });
  }, [componentId, mergeTopNavBarOptions, leave]);

  useBackKey(leave);
}

/** Sends the record, and closes the screen when it's stored. If that fails, the customer can send it again. */
function useAccept({ componentId, isModal }: Props) {
  const dispatch = useDispatch();
  const storedTime = useSelector(getTncStateFetchTime);
  const error = useSelector(getTncError);
  const [before, setBefore] = useState<{ storedTime: string; error: unknown }>();
  const isStored = before !== undefined && storedTime !== before.storedTime;
  const hasFailed = before !== undefined && error !== before.error;

  useEffect(() => {
    if (isStored) (isModal ? dismiss : pop)(componentId);
  }, [isStored, componentId, isModal]);

  const accept = (record: ReturnType<typeof toggleTerm>) => {
    setBefore({ storedTime, error });
    dispatch(putTncStateRequest(record));
  };
  return { isSending: before !== undefined && !hasFailed, hasFailed, accept };
}

function TncScreen(props: Props) {
  const { bottom } = useSafeAreaInsets();
  const language = useSelector(getLanguage);
  const terms = useSelector(getTerms);
  const saved = useSelector((state: RootState) => getTncState(getCustomersState(state)));
  const buttonLabel = resolveMultiLangStringByLang(useSelector(getButtonLabel), language);
  const [record, setRecord] = useState(() => recordToEdit(terms, saved));
  const [isComplete, setIsComplete] = useState(false);
  // A link can open the terms while the app is locked, when somebody else may be holding the phone.
  const canAccept = useSelector(getIsUnlocked) && isComplete;
  const { isSending, hasFailed, accept } = useAccept(props);
  useCloseButton(props);

  function change(id: string) {
    const next = toggleTerm(record, id);
    setRecord(next);
    setIsComplete(isAccepted(terms, next));
  }

  return (
    <ScrollView contentContainerStyle={[styles.page, { paddingBottom: Math.max(bottom, 16) }]}>
      {terms.map((term) => (
        <LinkedTermRow
          key={term.id}
          term={term}
          language={language}
          isTicked={record[term.id] === "Y"}
          onToggle={() => change(term.id)}
        />
      ))}
      <View style={styles.rest}>
        <JovTouchableOpacity
          gaEnabled
          gaText={buttonLabel}
          disabled={!canAccept}
          onPress={() => accept(record)}
          style={[styles.button, !canAccept && styles.disabled]}
        >
          {isSending && <Spinner size="small" type="section" style={styles.spinner} />}
          <JovText style={styles.buttonLabel}>{buttonLabel}</JovText>
        </JovTouchableOpacity>
        {hasFailed && (
          <LiveRegion says={t("UI_ERROR_NETWORK_NOT_REACHABLE")}>
            <JovText style={styles.failure}>{t("UI_ERROR_NETWORK_NOT_REACHABLE")}</JovText>
          </LiveRegion>
        )}
      </View>
    </ScrollView>
  );
}
TncScreen.displayName = "TncScreen";

export const tncScreenBinding = bindScreenInfo(definition.moduleName, "tnc")(TncScreen, (state) =>
  resolveMultiLangStringByState(getTitle, state),
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingTop: 24, paddingHorizontal: 16, gap: 24 },
  rest: { flexGrow: 1, justifyContent: "center" },
  button: {
    minHeight: 48,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 48,
    borderRadius: 24,
    backgroundColor: "$vimoAppColor",
  },
  disabled: { backgroundColor: "rgba(51, 51, 51, 0.4)" },
  spinner: { position: "absolute", left: 12 },
  buttonLabel: { color: "$white", fontWeight: "600", lineHeight: 20, textAlign: "center" },
  failure: { marginTop: 12, color: "$errortextColor", fontSize: 14, lineHeight: 20, textAlign: "center" },
});
