import { cleanup, fireEvent, screen } from "@testing-library/react";
import dayjs from "dayjs";
import { useEffect } from "react";
import { Text } from "react-native";
import { USER_CHANGE_LOCALE } from "@/framework/actionTypes";
import { navigate } from "@/framework/navigation/navigationService";
import { bindScreenInfo, type ScreenComponent } from "@/framework/navigation/screenInfo";
import { reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { FETCH_SYSTEM_STATUS_REQUEST, fetchSystemStatusSuccess } from "@/framework/system/appActions";
import { getIsTurnOnAppUpdatePage } from "@/framework/system/navigationSelectors";
import { appStateForeground, cancelAppUpgrade } from "@/framework/system/systemActions";
import type { SystemStatusReply } from "@/framework/system/types";
import { frontScreenId } from "@/platform/navigation/navigation";
import { calls, emit, simulate } from "@/platform/simulator";
import { countSent, isVisible, play, prepare, send, sent, show } from "../testPhone";
import { withAppUpdate } from "./withAppUpdate";

const mounted = jest.fn();
function Page() {
  useEffect(mounted, []);
  return <Text>Policies</Text>;
}
const page = withAppUpdate()(bindScreenInfo("sample", "home")(Page));
const other = bindScreenInfo("sample", "other")(() => <Text>Help</Text>);

const open = (target: ScreenComponent) => play(() => navigate(frontScreenId(), target));

const NOW = Date.parse("2026-03-02T10:00:00+08:00");
const ago = (seconds: number) => dayjs(NOW - seconds * 1000).format();

beforeEach(() => {
  jest.useFakeTimers({ now: NOW, advanceTimers: true });
  mounted.mockClear();
  prepare();
});
afterEach(() => {
  cleanup();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const texts = ["Policies", "Back at six", "UPGRADE NOW", "LATER"];
const visible = () => texts.filter((text) => screen.queryAllByText(text).some(isVisible));

const down = { status: "MAINTENANCE", en: { title: "Back at six", cs: null } };
const advised = { statusCode: "ADVISED_UPGRADE", reconfirmDelay: 60 };
const status = (reply: SystemStatusReply) => send(fetchSystemStatusSuccess(reply));

test.each<[what: string, reply: SystemStatusReply, cancelTime: string | undefined, expected: string[]]>([
  ["nothing special", { systemStatus: {}, appVersion: {} }, undefined, ["Policies"]],
  ["maintenance", { systemStatus: down }, undefined, ["Back at six"]],
  ["an unknown status", { systemStatus: { ...down, status: "maintenance" } }, undefined, ["Policies"]],
  ["a mandatory upgrade", { appVersion: { statusCode: "mandatory_upgrade" } }, ago(1), ["UPGRADE NOW"]],
  ["an advised upgrade", { appVersion: advised }, undefined, ["UPGRADE NOW", "LATER"]],
  ["an upgrade that was just postponed", { appVersion: advised }, ago(50), ["Policies"]],
  ["an upgrade that was postponed long ago", { appVersion: advised }, ago(70), ["UPGRADE NOW", "LATER"]],
  ["maintenance and an upgrade", { systemStatus: down, appVersion: advised }, undefined, ["Back at six"]],
])("the right page is shown with %s", async (_what, reply, cancelTime, expected) => {
  await show(page);
  if (cancelTime) await send(cancelAppUpgrade(cancelTime));
  await status(reply);
  expect(visible()).toEqual(expected);
  expect(getIsTurnOnAppUpdatePage(store.getState())).toBe(!expected.includes("Policies"));
});

test("a postponed upgrade uncovers the same screen, and is offered again when the customer returns to the app", async () => {
  await show(page);
  await status({ appVersion: advised });
  fireEvent.click(screen.getByText("LATER"));
  expect(visible()).toEqual(["Policies"]);
  expect(mounted).toHaveBeenCalledTimes(1);

  jest.setSystemTime(NOW + 61_000);
  expect(visible()).toEqual(["Policies"]);
  await send(appStateForeground(Date.now()));
  expect(visible()).toEqual(["UPGRADE NOW", "LATER"]);
});

test.each([
  ["the customer's screens, which are built again", true],
  ["only the texts before the PIN", false],
])("a new language on the upgrade page changes %s", async (_what, unlocked) => {
  reducerRegistry.register("system", "lock", () => ({ unlocked }));
  reducerRegistry.replaceReducers();
  simulate({ dialogs: { choose: "zh" } });
  await show(page);
  await status({ appVersion: advised });
  await play(() => fireEvent.click(screen.getByTestId("button-language")));
  expect(sent).toContainEqual({ type: USER_CHANGE_LOCALE, payload: { lang: "zh", isPrelogin: !unlocked } });
});

test("the back key can't close the maintenance page, but it closes a screen above", async () => {
  simulate({ device: { os: "android" } });
  await show(page, other);
  await status({ systemStatus: down });
  const pressBack = () => play(() => emit({ type: "back" }));
  await pressBack();
  expect(calls("back")).toEqual([]);

  await open(other);
  expect(screen.queryByText("Help")).not.toBeNull();
  await pressBack();
  expect(screen.queryByText("Help")).toBeNull();
});

test.each([
  [{}, 1],
  [{ isWrappedBySystemConfigHOC: true }, 0],
])("with the options %j, a screen that appears requests the system status %i times", async (options, expected) => {
  const gated = withAppUpdate(options)(bindScreenInfo("sample", "gated")(Page));
  await show(other, gated);
  await open(gated);
  expect(countSent(FETCH_SYSTEM_STATUS_REQUEST)).toBe(expected);
});
