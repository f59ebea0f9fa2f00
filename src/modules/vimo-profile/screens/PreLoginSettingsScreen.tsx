import { preLoginSettingComponentRegistry } from "@/framework/registries";
import { SettingsPage, type SettingsProps } from "./SettingsPage";

/** The settings while nobody is signed in or the app is locked. They include the insurer's phone numbers. */
export const PreLoginSettingsScreen = (props: SettingsProps) => (
  <SettingsPage {...props}>{preLoginSettingComponentRegistry.render(props)}</SettingsPage>
);
