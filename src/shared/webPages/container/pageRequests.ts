// What pages may ask of the screen that shows them, beyond what the bridge answers for all screens.
import { mergeOptions } from "@/framework/navigation/navigationService";
import type { RootState } from "@/framework/state";
import type { TopBarButton } from "@/framework/wrappers/topBarOptions";
import { markHandled } from "@/platform/markHandled";
import type { LoadRequest } from "@/platform/webView/WebView";
import { showSystemMessageOverlay } from "@/src/shared/messages/systemMessage";
import { getMaterialIcon } from "@/vimo-mobile-stylesheet/app/getIcon";
import { selectFile } from "../bridge/filePicker";
import { hasCustomer } from "../bridge/hostProps";
import { type Fields, isRecord, text, withPayload } from "../bridge/pageRequest";
import type { Bridge } from "../bridge/types";
import { getCustState, setCustState } from "../services/customerState";
import type { TrackerRecord } from "./trackerRecord";
import type { ContainerProps, ContainerState } from "./types";

/** The screen. */
interface RequestHost {
  readonly props: Readonly<ContainerProps>;
  readonly state: Readonly<ContainerState>;
  readonly webViewHelper: Bridge;
  setTopBarButton(): void;
  navigationButtonPressed(event: { buttonId: string }): void;
  handleBackPress(): boolean;
  handleClosePress(): void;
  onShouldStartLoadWithRequest(request: LoadRequest, isDownload?: boolean): boolean;
}

export interface PageRequestContext {
  screen: RequestHost;
  /** The whole message. */
  message: Fields;
  /** Empty when the page sent none. */
  payload: Fields;
  pageUrl: string;
  /** As the page may know it. */
  state: RootState;
  tracker: TrackerRecord;
}

/** What it gives is the body of the reply. Without one there is no reply. */
export type Answer = (asked: PageRequestContext) => unknown;

function setRightButton({ screen, payload, pageUrl }: PageRequestContext): void {
  const name = text(payload.icon);
  const icon = name ? getMaterialIcon({ name }) : undefined;
  const button: TopBarButton = { id: "rightBtn", icon, text: text(payload.text) };
  const onPress = (event: { buttonId: string }) =>
    event.buttonId === button.id
      ? screen.webViewHelper.handleOpenDeepLink(text(payload.deeplink), pageUrl)
      : screen.navigationButtonPressed(event);
  mergeOptions(screen.props, { topBar: { rightButtons: [button], onPress } });
}

/** The screens whose customers are choosing a file. */
const choosing = new WeakSet<RequestHost>();

async function pickFile({ screen, payload: { maxFileSize } }: PageRequestContext) {
  if (choosing.has(screen)) return undefined;
  choosing.add(screen);
  const { file } = await selectFile(Number(maxFileSize ?? 0));
  choosing.delete(screen);
  return file && { error: file.error ?? null, fileName: file.fileName, uri: file.uri };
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
  "@VIMO_JS/SET_RIGHT_BUTTON": withPayload(setRightButton),
  "@VIMO_JS/SHOW_TOPBAR": ({ screen }) =>
    mergeOptions(screen.props, {
      topBar: { visible: true, onPress: (event) => screen.navigationButtonPressed(event) },
    }),
  "@VIMO_JS/POLICY_FOUND": ({ screen }) => void screen.props.onPolicyFound(),
  "@VIMO_JS/DOWNLOAD_DOCUMENT": withPayload(({ screen, payload }) => {
    const [url, title] = [text(payload.url), text(payload.title)];
    const { canGoBack } = screen.state;
    screen.onShouldStartLoadWithRequest({ url, title, navigationType: "click", canGoBack }, true);
  }),
  "@VIMO_JS/SELECT_FILE": withPayload(pickFile),
};

const forTrustedPages: Record<string, Answer> = {
  "@VIMO_JS/SET_CUST_STATE": forCustomer(({ payload: { key, value } }) => {
    if (text(key)) markHandled(setCustState({ key: text(key), value }));
  }),
  "@VIMO_JS/GET_CUST_STATE": forCustomer(({ payload }) => getCustState({ key: text(payload.key) })),
  "@VIMO_JS/GET_POLICY_NUMBER": ({ screen: { props } }) => ({
    policyNumber: props.policyNumber,
    onlyPolicyNumber: props.onlyPolicyNumber,
  }),
  "@VIMO_JS/GET_AKTIVO_CONFIG": ({ tracker }) => ({ aktivoConfig: tracker }),
  // In the app's looks, a stranger's words would pass for the insurer's.
  "@VIMO_JS/SHOW_SYSTEM_MESSAGE_OVERLAY": withPayload(({ payload: { title, desc, iconKey } }) =>
    showSystemMessageOverlay(text(title), text(desc), text(iconKey) || "functional/check"),
  ),
};

/** By the action of the request. */
export interface PageAnswers {
  anyPage: ReadonlyMap<string, Answer>;
  trustedPages: ReadonlyMap<string, Answer>;
}

const own: PageAnswers = {
  anyPage: new Map(Object.entries(forAnyPage)),
  trustedPages: new Map(Object.entries(forTrustedPages)),
};

/** What fails gets no reply. */
async function reply(answer: Answer, asked: PageRequestContext): Promise<void> {
  const body = await answer(asked);
  if (body === undefined) return;
  const { messageId } = asked.message;
  const action = text(asked.message.action);
  // This answer alone doesn't name its request.
  const request = action === "@VIMO_JS/GET_AKTIVO_CONFIG" ? { messageId } : { action, messageId };
  asked.screen.webViewHelper.reply(asked.pageUrl, request, body);
}

/** False for an action that nobody knows. */
export function answerPageRequest(asked: Omit<PageRequestContext, "payload">, further?: PageAnswers): boolean {
  const { screen, pageUrl, message } = asked;
  const action = text(message.action);
  const forTrusted = own.trustedPages.get(action) ?? further?.trustedPages.get(action);
  const answer = forTrusted ?? own.anyPage.get(action) ?? further?.anyPage.get(action);
  if (!answer) return false;
  const payload = isRecord(message.payload) ? message.payload : {};
  if (!forTrusted || screen.webViewHelper.isTrustedPage(pageUrl)) markHandled(reply(answer, { ...asked, payload }));
  return true;
}
