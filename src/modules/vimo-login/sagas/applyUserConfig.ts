// Stores the customer's new configuration in the state. Saves on the device what the next start needs.
import { call, put, select } from "typed-redux-saga";
import { isFilled } from "@/framework/system/isFilled";
import { isVersionChanged } from "@/framework/system/isVersionChanged";
import { fetchPostLoginConfigSuccess } from "@/framework/system/stateActions";
import { getPostLoginConfig, selectModuleConfigVersion } from "@/framework/system/systemSelectors";
import type { UserConfig } from "@/framework/system/types";
import { logger, POST_LOGIN } from "@/net/auth/loginLog";
import { digest } from "@/platform/crypto/digest";
import { app } from "@/platform/device/device";
import { fetchCustomerSuccess } from "@/src/shared/customer/actions/customerActions";
import { getCustomerProfile } from "@/src/shared/customer/selectors";
import { UserSession } from "@/src/shared/customer/UserSession";
import * as auth from "@/src/shared/identity/actions/authActions";
import { getPersistPoliciesHash } from "@/src/shared/identity/selectors";
import { fetchUserConfigSuccess } from "../actions/userActions";

/**
 * Saves the customer's name and profile tags, which the app needs after the next start, before it has fetched anything.
 */
function* saveCustomer(config: UserConfig) {
  const { profileCMS, servicingProfile } = config.consumerLogin ?? {};
  yield* put(auth.cacheConsumerLogin({ deviceVersion: app.version, ...config }));
  if (profileCMS) yield* put(auth.cacheCmsProfile([...profileCMS]));
  if (servicingProfile) yield* put(auth.cacheServicingProfile([...servicingProfile]));
}

/** Returns the policies' hash if it differs from the stored one, and undefined otherwise. */
function* findNewPoliciesHash({ consumerLogin }: UserConfig) {
  const policiesHash = yield* call(digest, JSON.stringify(consumerLogin?.policies ?? ""));
  return policiesHash === (yield* select(getPersistPoliciesHash)) ? undefined : policiesHash;
}

/** Returns true if the state has no configuration, as after each lock. Otherwise compares the versions. */
const isNewer = (current: UserConfig, config: UserConfig) => !isFilled(current) || isVersionChanged(current, config);

/** Applies the copy from the device, without writing it back. */
function* applyCopy(config: UserConfig) {
  const current = yield* select(getPostLoginConfig);
  if (isNewer(current, config)) yield* put(fetchPostLoginConfigSuccess(config));
  if (!isFilled(current)) UserSession.setUserSession({ consumerLogin: config.consumerLogin });
  if (!isFilled(yield* select(getCustomerProfile))) yield* put(fetchCustomerSuccess(config.consumerLogin));
}

function* applyFresh(config: UserConfig, forceUpdate: boolean) {
  yield* put(auth.cacheSystemStatus(config));
  yield* saveCustomer(config);

  const current = yield* select(getPostLoginConfig);
  const policiesHash = yield* findNewPoliciesHash(config);
  const isNew = forceUpdate || isNewer(current, config) || policiesHash !== undefined;
  if (isNew) {
    yield* put(auth.cachePostLogin({ deviceVersion: app.version, ...config }));
    if (policiesHash) yield* put(auth.cachePoliciesHash(policiesHash));
  }
  const replacesCopy = current.isCache === true;
  if (isNew || replacesCopy) yield* put(fetchPostLoginConfigSuccess(config));
  UserSession.setUserSession({ consumerLogin: config.consumerLogin });
  if (replacesCopy || !isFilled(yield* select(getCustomerProfile))) {
    yield* put(fetchCustomerSuccess(config.consumerLogin));
  }
  // Requests new screens, because the home screen may still be open with the old features.
  if (isNew) yield* put(auth.reloadPostLoginConfigRequest());
}

/** `forceUpdate` applies the configuration even if nothing has changed. */
export function* setUserConfigToState(config: UserConfig, forceUpdate = false) {
  const version = selectModuleConfigVersion(config);
  logger.info(`Fetched profile version: ${version}`, POST_LOGIN);
  if (!version) {
    logger.warn(
      "The customer's configuration has no moduleConfig.version, so the app can't notice changes",
      POST_LOGIN,
    );
  }
  if (config.isCache) yield* applyCopy(config);
  else yield* applyFresh(config, forceUpdate);
  yield* put(fetchUserConfigSuccess());
}
