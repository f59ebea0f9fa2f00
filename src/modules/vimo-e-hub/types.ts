// What the hub of partner services offers to other features. Each partner knows the customer by a token of its own.
import type { Action, RootState as AppState } from "@/framework/state";

declare module "@/framework/state" {
  interface NamedOperations {
    /** Where the partner's token comes from. Empty for partners without one. */
    getEHubAuthTokenAPIEndpoint(state: AppState, moduleName: string): string;
    /** Under this name the partner's site expects the token. */
    getEHubAuthTokenParamName(state: AppState, moduleName: string): string;
    /** Null until the token has come, "" when it couldn't be had. */
    getAuthTokenPayload(state: AppState, moduleName: string): string | null;
    getAuthTokenParamName(state: AppState, moduleName: string): string | null;
    /** Asks for the partner's token. */
    fetchEhubPayload(moduleName: string): Action;
  }
}
