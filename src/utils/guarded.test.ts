import { call, takeEvery } from "typed-redux-saga";
import { PASSCODE_NOT_PASS } from "@/framework/actionTypes";
import * as navigationService from "@/framework/navigation/navigationService";
import { cancelWaits } from "@/framework/navigation/waits";
import { sagaRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { stillOnPage } from "@/net/stillUnlocked";
import * as navigation from "@/platform/navigation/navigation";
import { whileOnPage } from "./guarded";

const nextTurn = () => new Promise((resolve) => setTimeout(resolve, 5));
const page = (name: string) => ({ screenId: name });
const front = () =>
  navigation.currentTree().modals.at(-1)?.[0]?.id ?? navigation.currentTree().tabs[0]?.at(-1)?.id ?? "";

const log: string[] = [];
let answer = () => {};

function* openPartner() {
  yield* call(() => new Promise<void>((resolve) => (answer = resolve)));
  yield* call(navigationService.navigate, front(), page("partner"));
  log.push("opened");
}

beforeEach(async () => {
  resetForTests();
  log.length = 0;
  for (const name of ["home", "partner", "other", "popUp"]) navigation.registerScreen(name, () => () => null);
  sagaRegistry.register("feature", "work", function* work() {
    yield* takeEvery("PRESS", whileOnPage(openPartner));
  });
  await navigationService.setSimpleRoot("home");
  navigationService.showModal(page("popUp"));
  await nextTurn();
});

const closePopUp = () => navigationService.dismiss(front());
const cases: [what: string, meanwhile: () => unknown, isOpened: boolean][] = [
  ["opens the page if the press also closes a pop-up", closePopUp, true],
  [
    "opens nothing after the customer has gone to another page",
    () => nextTurn().then(() => navigationService.navigate(front(), page("other"))),
    false,
  ],
  ["opens nothing after the customer has closed the page", () => nextTurn().then(closePopUp), false],
  ["opens nothing after the customer has cancelled", () => nextTurn().then(cancelWaits), false],
  ["opens nothing after the app has locked", () => store.dispatch({ type: PASSCODE_NOT_PASS }), false],
];

test.each(cases)("%s", async (_what, meanwhile, isOpened) => {
  store.dispatch({ type: "PRESS" });
  await meanwhile();
  await nextTurn();
  answer();
  await nextTurn();
  expect(log).toEqual(isOpened ? ["opened"] : []);
});

test("`stillOnPage` rejects when the customer opens another page", async () => {
  const document = stillOnPage(new Promise(() => undefined));
  await navigationService.navigate(front(), page("other"));
  await expect(document).rejects.toThrow("cancelled the wait");
});
