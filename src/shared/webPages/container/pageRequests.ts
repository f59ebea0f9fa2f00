// Page requests that the page's screen answers. The bridge gets each request first, and answers those that all screens
// share.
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

/** The part of `VimoWebViewScreen` that the answers use. */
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
  /** Empty if the page sent none. */
  payload: Fields;
  pageUrl: string;
  /** From `getCustomersState`: empty while the app is locked. */
  state: RootState;
  tracker: TrackerRecord;
}

/** Returns the body of the reply. Undefined sends no reply. */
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

/** Screens with an open file picker. */
const choosing = new WeakSet<RequestHost>();

async function pickFile({ screen, payload: { maxFileSize } }: PageRequestContext) {
  if (choosing.has(screen)) return undefined;
  choosing.add(screen);
  const { file } = await selectFile(Number(maxFileSize ?? 0));
  choosing.delete(screen);
  return file && { error: file.error ?? null, fileName: file.fileName, uri: file.uri };
}

/** Sends no reply if nobody is signed in, or while the app is locked. */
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
  // Not for untrusted pages: in the app's own design, their message would look like the insurer's.
  "@VIMO_JS/SHOW_SYSTEM_MESSAGE_OVERLAY": withPayload(({ payload: { title, desc, iconKey } }) =>
    showSystemMessageOverlay(text(title), text(desc), text(iconKey) || "functional/check"),
  ),
};

/** Answers by the request's action. */
export interface PageAnswers {
  anyPage: ReadonlyMap<string, Answer>;
  trustedPages: ReadonlyMap<string, Answer>;
}

const own: PageAnswers = {
  anyPage: new Map(Object.entries(forAnyPage)),
  trustedPages: new Map(Object.entries(forTrustedPages)),
};

/** Sends no reply if the answer fails, or is undefined. */
async function reply(answer: Answer, asked: PageRequestContext): Promise<void> {
  const body = await answer(asked);
  if (body === undefined) return;
  const { messageId } = asked.message;
  const action = text(asked.message.action);
  // Unlike the screen's other replies, this one leaves out the action.
  const request = action === "@VIMO_JS/GET_AKTIVO_CONFIG" ? { messageId } : { action, messageId };
  asked.screen.webViewHelper.reply(asked.pageUrl, request, body);
}

/** Returns false if the action is unknown. */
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
