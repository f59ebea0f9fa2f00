// What pages may ask of the screen that shows them, beyond what the bridge answers for all screens.
import { mergeOptions } from "@/framework/navigation/navigationService";
import type { RootState } from "@/framework/state";
import type { TopBarButton } from "@/framework/wrappers/topBarOptions";
import { LOGGED_OUT } from "@/net/duVirFetchWithToken";
import { quiet } from "@/platform/quiet";
import type { LoadRequest } from "@/platform/WebView";
import { showSystemMessageOverlay } from "@/src/modules/main/systemMessage";
import { getPolicyListMap as getEbPolicies } from "@/src/modules/vimo-eb/selectors";
import { getPolicyListMap as getEbRevampPolicies } from "@/src/modules/vimo-eb-revamp/selectors";
import { getPolicyListMap as getGiPolicies } from "@/src/modules/vimo-gi/selectors";
import { getPolicyListMap as getLifePolicies } from "@/src/modules/vimo-life/selectors";
import { getPolicyListMap as getHealthPolicies } from "@/src/modules/vimo-tenholt/selectors";
import type { PolicyListMap } from "@/src/utils/policyLists";
import { getMaterialIcon } from "@/vimo-mobile-stylesheet/app/getIcon";
import { selectFile } from "../bridge/filePicker";
import { hasCustomer } from "../bridge/hostProps";
import type { Bridge } from "../bridge/types";
import * as uploads from "../bridge/uploadClaimDoc";
import { getCustState, setCustState } from "../services/customerState";
import { closeBanner } from "./policyPages";
import type { TrackerRecord } from "./trackerRecord";
import type { BannerState, ContainerProps, ContainerState } from "./types";

/** The screen. */
export interface RequestHost {
  readonly props: Readonly<ContainerProps>;
  readonly state: Readonly<ContainerState>;
  readonly webViewHelper: Bridge;
  setTopBarButton(): void;
  navigationButtonPressed(event: { buttonId: string }): void;
  handleBackPress(): boolean;
  handleClosePress(): void;
  onShouldStartLoadWithRequest(request: LoadRequest, isDownload?: boolean): boolean;
}

export interface PageRequest {
  action: string;
  messageId?: unknown;
  // biome-ignore lint/suspicious/noExplicitAny: pages send what they like; who reads it fails when it isn't there
  payload?: any;
}

interface Asked {
  screen: RequestHost;
  // biome-ignore lint/suspicious/noExplicitAny: see PageRequest
  payload: any;
  pageUrl: string;
  /** As the page may know it. */
  state: RootState;
  tracker: TrackerRecord;
  setBanners(patch: Partial<BannerState>): void;
}

/** What it gives is the body of the reply. Without one there is no reply. */
type Answer = (asked: Asked) => unknown;

const policyLists = new Map<unknown, (state: RootState) => PolicyListMap>([
  ["vimo-tenholt", getHealthPolicies],
  ["vimo-eb", getEbPolicies],
  ["vimo-eb-revamp", getEbRevampPolicies],
  ["vimo-life", getLifePolicies],
  ["vimo-gi", getGiPolicies],
]);

function policyList({ state, payload: { featureName, storeType } }: Asked) {
  const lists = new Map(Object.entries(policyLists.get(storeType)?.(state) ?? {}));
  return { policyList: lists.get(featureName) ?? lists.get("mypolicy") ?? [] };
}

function setRightButton({ screen, payload, pageUrl }: Asked): void {
  const { icon, text, deeplink } = payload;
  const button: TopBarButton = { id: "rightBtn", icon: icon ? getMaterialIcon({ name: icon }) : undefined, text };
  const onPress = (event: { buttonId: string }) =>
    event.buttonId === button.id
      ? screen.webViewHelper.handleOpenDeepLink(deeplink, pageUrl)
      : screen.navigationButtonPressed(event);
  mergeOptions(screen.props, { topBar: { rightButtons: [button], onPress } });
}

async function pickFile({ payload: { maxFileSize } }: Asked) {
  const { file } = await selectFile(maxFileSize);
  return file && { error: file.error ?? null, fileName: file.fileName, uri: file.uri };
}

const uploadsByFeature = new Map<unknown, typeof uploads.uploadFilePncClaim>([
  ["EB_IP_CLAIM", uploads.uploadFileEBIPClaim],
  ["EB_PENDING_CLAIM", uploads.uploadFileEBOPPendingClaim],
  ["PNC_CLAIM", uploads.uploadFilePncClaim],
]);

async function uploadFile({ screen, payload: { requestData, uri, fileName, featureName } }: Asked) {
  const upload = uploadsByFeature.get(featureName);
  if (!upload) return undefined;
  if (!hasCustomer(screen.props)) return { error: LOGGED_OUT, fileName };
  const { error = null } = await upload(requestData, uri, fileName);
  return { error, fileName };
}

/** Without a customer there is no reply, as after a sign-out. */
const forCustomer =
  (answer: Answer): Answer =>
  (asked) =>
    hasCustomer(asked.screen.props) ? answer(asked) : undefined;

const forAnyPage: Record<string, Answer> = {
  "@VIMO_JS/NAV_BACK": ({ screen }) => void screen.handleBackPress(),
  "@VIMO_JS/NAV_CLOSE": ({ screen }) => screen.handleClosePress(),
  "@VIMO_JS/RESET_TOPBAR": ({ screen }) => screen.setTopBarButton(),
  "@VIMO_JS/SET_RIGHT_BUTTON": setRightButton,
  "@VIMO_JS/SHOW_TOPBAR": ({ screen }) =>
    mergeOptions(screen.props, {
      topBar: { visible: true, onPress: (event) => screen.navigationButtonPressed(event) },
    }),
  "@VIMO_JS/POLICY_FOUND": ({ screen }) => screen.props.onPolicyFound(),
  "@VIMO_JS/DOWNLOAD_DOCUMENT": ({ screen, payload: { url, title } }) => {
    const { canGoBack } = screen.state;
    screen.onShouldStartLoadWithRequest({ url, title, navigationType: "click", canGoBack }, true);
  },
  "@VIMO_JS/SELECT_FILE": pickFile,
  "@VIMO_JS/SHOW_SYSTEM_MESSAGE_OVERLAY": ({ payload: { title, desc, iconKey = "functional/check" } }) =>
    showSystemMessageOverlay(title, desc, iconKey),
  "@VIMO_JS/CLOSE_EHEALTH_CARD_BANNER": ({ screen }) => closeBanner(screen.state, "e-health-card"),
  "@VIMO_JS/CLOSE_FUND_HISTORY_BANNER": ({ screen }) => closeBanner(screen.state, "fundHistory"),
  "@VIMO_JS/WEBINAR_CONFIRMATION_LANDED": ({ screen, setBanners }) => {
    const { policyNumber, certificateNumber, dependentNumber } = screen.state;
    screen.props.fetchWebinarBanner({ policyNumber, certificateNumber, dependentNumber });
    setBanners({ isEbWebinarConfirmationScreen: true });
  },
  "@CUST/HIDE_SPEECH_POPUP": ({ setBanners }) =>
    setBanners({ isEbWebinarConfirmationScreen: false, isEbClaimHistoryScreenClosedByWeb: true }),
};

const forTrustedPages: Record<string, Answer> = {
  "@VIMO_JS/SET_CUST_STATE": forCustomer(({ payload }) => void (payload.key && quiet(setCustState(payload)))),
  "@VIMO_JS/GET_CUST_STATE": forCustomer(({ payload }) => getCustState(payload)),
  "@VIMO_JS/GET_POLICY_NUMBER": ({ screen: { props } }) => ({
    policyNumber: props.policyNumber,
    onlyPolicyNumber: props.onlyPolicyNumber,
  }),
  "@VIMO_JS/GET_POLICY_LIST": policyList,
  "@VIMO_JS/GET_AKTIVO_CONFIG": ({ tracker }) => ({ aktivoConfig: tracker }),
  "@VIMO_JS/UPLOAD_FILE": uploadFile,
};

const anyPage = new Map(Object.entries(forAnyPage));
const trustedPages = new Map(Object.entries(forTrustedPages));

/** What fails gets no reply. */
async function reply(answer: Answer, asked: Asked, { action, messageId }: PageRequest): Promise<void> {
  const body = await answer(asked);
  if (body === undefined) return;
  // This answer alone doesn't name its request.
  const request = action === "@VIMO_JS/GET_AKTIVO_CONFIG" ? { messageId } : { action, messageId };
  asked.screen.webViewHelper.reply(asked.pageUrl, request, body);
}

/** False for an action that nobody knows. */
export function answerPageRequest(request: PageRequest, asked: Omit<Asked, "payload">): boolean {
  const { action, payload } = request;
  const isTrusted = () => asked.screen.webViewHelper.isTrustedPage(asked.pageUrl);
  const forTrusted = trustedPages.get(action);
  const answer = forTrusted ?? anyPage.get(action);
  if (!answer) return false;
  if (!forTrusted || isTrusted()) quiet(reply(answer, { ...asked, payload }, request));
  return true;
}
