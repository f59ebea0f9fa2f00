import { useSelector } from "react-redux";
import { settingComponentRegistry } from "@/framework/registries";
import { DeleteAccountSection } from "../components/DeleteAccountSection";
import { getDeviceId } from "../selectors";
import { SettingsPage, type SettingsProps } from "./SettingsPage";

/** The customer's settings. Other features register rows, too. */
export function SettingsScreen(props: SettingsProps) {
  return (
    <SettingsPage {...props} deviceId={useSelector(getDeviceId)}>
      {settingComponentRegistry.render(props)}
      <DeleteAccountSection />
    </SettingsPage>
  );
}
