import type { RootState } from "@/framework/state";
import type { ReadStateEntry } from "@/src/shared/customer/types";
import type { SfmcState } from "@/src/shared/notifications/types";
import { getBadgeCount } from "./bottomTabRules";

const tab = { moduleName: "sfmc-push", screenName: "home", enableRedDot: false, enableNotiDot: true };
const allowed = { notificationPermissions: { authorizationStatus: 2 } };
const visited = [{ id: "sfmc-push", clickCount: 1 }];

test.each<[Partial<SfmcState>, readonly ReadStateEntry[] | undefined, number]>([
  [{ inboxUnread: 5 }, visited, 5],
  [{ inboxUnread: 0 }, visited, 0],
  [
    { inboxUnread: 0 },
    [
      { id: "sfmc-push", clickCount: 0 },
      { id: "shop", clickCount: 1 },
    ],
    1,
  ],
  [{ inboxUnread: 0 }, ["sfmc-push"], 0],
  [{ inboxUnread: 0 }, undefined, 0],
  [{ inboxUnread: 5, ...allowed }, [], 0],
  [{ inboxUnread: 5, fetchedOnce: true, ...allowed }, [], 5],
  [{ inboxUnread: 5, notificationPermissions: { authorizationStatus: 1 } }, [], 5],
])("inbox %j, seen %j: the badge counts %i", (sfmc, features, count) => {
  const state = {
    "sfmc-push": { sfmc },
    "vimo-home-revamp": { features: { readState: { features }, readStateIsLoaded: features !== undefined } },
  } as RootState;
  expect(getBadgeCount(state, tab)).toBe(count);
  expect(getBadgeCount(state, { ...tab, enableNotiDot: false })).toBe(0);
});
