import type { RootState } from "@/framework/state";
import type { ReadStateEntry } from "@/src/shared/customer/types";
import type { SfmcState } from "@/src/shared/notifications/types";
import { getBadgeCount, hasRedDot } from "./bottomTabRules";

const tab = { moduleName: "sfmc-push", screenName: "home", enableRedDot: false, enableNotiDot: true };
const allowed = { notificationPermissions: { authorizationStatus: 2 } };
const visited = [{ id: "sfmc-push", clickCount: 1 }];

test.each<[Partial<SfmcState>, readonly ReadStateEntry[] | undefined, count: number, dot: boolean]>([
  [{ inboxUnread: 5 }, visited, 5, false],
  [{ inboxUnread: 5 }, [], 5, false],
  [{ inboxUnread: 0 }, visited, 0, false],
  [
    { inboxUnread: 0 },
    [
      { id: "sfmc-push", clickCount: 0 },
      { id: "shop", clickCount: 1 },
    ],
    0,
    true,
  ],
  [{ inboxUnread: 0 }, ["sfmc-push"], 0, false],
  [{ inboxUnread: 0 }, undefined, 0, false],
  [{ inboxUnread: 5, ...allowed }, [], 0, false],
  [{ inboxUnread: 0, ...allowed }, [], 0, false],
  [{ inboxUnread: 0, fetchedOnce: true, ...allowed }, [], 0, true],
  [{ inboxUnread: 5, fetchedOnce: true, ...allowed }, [], 5, false],
  [{ inboxUnread: 5, notificationPermissions: { authorizationStatus: 1 } }, [], 5, false],
])("inbox %j, seen %j: the badge counts %i, and a dot invites: %s", (sfmc, features, count, dot) => {
  const state = {
    "sfmc-push": { sfmc },
    "vimo-home-revamp": { features: { readState: { features }, readStateIsLoaded: features !== undefined } },
  } as RootState;
  expect([getBadgeCount(state, tab), hasRedDot(state, tab)]).toEqual([count, dot]);
  const other = { ...tab, enableNotiDot: false };
  expect([getBadgeCount(state, other), hasRedDot(state, other)]).toEqual([0, false]);
});
