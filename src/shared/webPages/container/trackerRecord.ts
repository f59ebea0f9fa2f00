import type { RootState } from "@/framework/state";
import { getGoogleFitCloudSyncEnabled } from "@/src/shared/tracker/configSelectors";
import { TrackerDevicesList } from "@/src/shared/tracker/devices";
import * as tracker from "@/src/shared/tracker/selectors";

/** Data about the customer's activity trackers, for pages. */
export const trackerRecord = (state: RootState) => ({
  aktivoId: tracker.getAktivoUserId(state),
  auth: { accessToken: tracker.getAktivoAccessToken(state), expiresIn: tracker.getAktivoExpiresIn(state) },
  devices: Object.fromEntries(TrackerDevicesList.map((device) => [device, tracker.getDeviceConfig(state, device)])),
  lastSyncTime: tracker.getLastSyncTime(state),
  agreedTnc: tracker.getAktivoAgreedTnc(state),
  isGoogleFitCloudSyncEnabled: getGoogleFitCloudSyncEnabled(state),
});

export type TrackerRecord = ReturnType<typeof trackerRecord>;
