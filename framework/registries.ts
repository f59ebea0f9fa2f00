// The tables in which features register their screens, reducers, sagas and other parts. The app and other features find
// them there, without an import. All tables are empty at the start.
import { ActionRegistry } from "./registries/ActionRegistry";
import { ComponentRegistry } from "./registries/ComponentRegistry";
import { DeepLinkActionRegistry } from "./registries/DeepLinkActionRegistry";
import { EhubCardViewRegistry } from "./registries/EhubCardViewRegistry";
import { HomePagePopUpRegistry } from "./registries/HomePagePopUpRegistry";
import { LogRegistry } from "./registries/LogRegistry";
import { MyPrivilegesCardViewRegistry } from "./registries/MyPrivilegesCardViewRegistry";
import { ReducerRegistry } from "./registries/ReducerRegistry";
import { SagaRegistry } from "./registries/SagaRegistry";
import { ScreenRegistry } from "./registries/ScreenRegistry";

/**
 * Each table is a single instance, shared by everything that imports this module. A second
 * instance would not see what was registered here.
 */
export const reducerRegistry = new ReducerRegistry();
export const screenRegistry = new ScreenRegistry();
export const actionRegistry = new ActionRegistry();
export const sagaRegistry = new SagaRegistry();
export const deepLinkActionRegistry = new DeepLinkActionRegistry();
export const logRegistry = new LogRegistry();

/**
 * Its wake-ups go nowhere until `setDispatch` has been called, because the default dispatch does
 * nothing.
 */
export const homePagePopUpRegistry = new HomePagePopUpRegistry();
export const myPrivilegesRegistry = new MyPrivilegesCardViewRegistry();
/**
 * Takes the same privileges table that is exported above, so it must be created after it. The
 * details view of a partner service asks that table first.
 */
export const ehubCardViewRegistry = new EhubCardViewRegistry(myPrivilegesRegistry);

export const settingComponentRegistry = new ComponentRegistry();
export const preLoginSettingComponentRegistry = new ComponentRegistry();
export const homeComponentRegistry = new ComponentRegistry();
export const diagnosticComponentRegistry = new ComponentRegistry();
export const policyCardRegistry = new ComponentRegistry();
const customerNameRegistry = new ComponentRegistry();

/**
 * `clearAllComponentRegistry` reaches only the tables in this list, so a new ComponentRegistry
 * must be added here too.
 */
const componentRegistries = [
  settingComponentRegistry,
  preLoginSettingComponentRegistry,
  homeComponentRegistry,
  diagnosticComponentRegistry,
  policyCardRegistry,
  customerNameRegistry,
];

/**
 * Removes the sections and their refs but keeps the module names, so the order of modules survives
 * a later registration. The other kinds of tables stay as they are.
 */
export function clearAllComponentRegistry(): void {
  for (const registry of componentRegistries) registry.clear();
}
