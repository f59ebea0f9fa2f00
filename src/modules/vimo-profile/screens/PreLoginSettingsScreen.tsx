import { preLoginSettingComponentRegistry } from "@/framework/registries";
import { SettingsPage, type SettingsProps } from "./SettingsPage";

/** The settings before the sign-in, which include the insurer's phone numbers. */
export const PreLoginSettingsScreen = (props: SettingsProps) => (
  <SettingsPage {...props}>{preLoginSettingComponentRegistry.render(props)}</SettingsPage>
);
