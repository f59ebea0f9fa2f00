import { preLoginSettingComponentRegistry } from "@/framework/registries";
import { SettingsPage, type SettingsProps } from "./SettingsPage";

/** The settings before the sign-in, with the insurer's numbers. */
export const PreLoginSettingsScreen = (props: SettingsProps) => (
  <SettingsPage {...props}>{preLoginSettingComponentRegistry.render(props)}</SettingsPage>
);
