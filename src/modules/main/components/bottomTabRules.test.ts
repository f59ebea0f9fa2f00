import type { RootState } from "@/framework/state";
import type { ReadStateEntry } from "@/src/shared/customer/types";
import type { SfmcState } from "@/src/shared/notifications/types";
import { getBadgeCount, hasInvitingBadge } from "./bottomTabRules";

const tab = { moduleName: "sfmc-push", screenName: "home", enableRedDot: false, enableNotiDot: true };
const allowed = { notificationPermissions: { authorizationStatus: 2 } };
const visited = [{ id: "sfmc-push", clickCount: 1 }];

test.each<[Partial<SfmcState>, readonly ReadStateEntry[] | undefined, count: number, isInviting: boolean]>([
  [{ inboxUnread: 5 }, visited, 5, false],
  [{ inboxUnread: 5 }, [], 5, false],
  [{ inboxUnread: 0 }, visited, 0, false],
  [
    { inboxUnread: 0 },
    [
      { id: "sfmc-push", clickCount: 0 },
      { id: "shop", clickCount: 1 },
    ],
    1,
    true,
  ],
  [{ inboxUnread: 0 }, ["sfmc-push"], 0, false],
  [{ inboxUnread: 0 }, undefined, 0, false],
  [{ inboxUnread: 5, ...allowed }, [], 0, false],
  [{ inboxUnread: 0, ...allowed }, [], 0, false],
  [{ inboxUnread: 0, fetchedOnce: true, ...allowed }, [], 1, true],
  [{ inboxUnread: 5, fetchedOnce: true, ...allowed }, [], 5, false],
  [{ inboxUnread: 5, notificationPermissions: { authorizationStatus: 1 } }, [], 5, false],
])("inbox %j, opened tabs %j: the badge is %i, only as an invitation: %s", (sfmc, features, count, isInviting) => {
  const state = {
    "sfmc-push": { sfmc },
    "vimo-home-revamp": { features: { readState: { features }, readStateIsLoaded: features !== undefined } },
  } as RootState;
  expect([getBadgeCount(state, tab), hasInvitingBadge(state, tab)]).toEqual([count, isInviting]);
  const other = { ...tab, enableNotiDot: false };
  expect([getBadgeCount(state, other), hasInvitingBadge(state, other)]).toEqual([0, false]);
});
