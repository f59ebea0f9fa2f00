import { NEXT_BANNER_TO_SHOW } from "@/framework/actionTypes";
import { reducerRegistry, sagaRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { endPasscode, startPasscode } from "@/framework/system/systemActions";
import { systemReducer } from "@/framework/system/systemReducer";
import { waitForPopUpTurn } from "./waitForPopUpTurn";

afterEach(() => jest.useRealTimers());

test("no pop-up appears between the PIN and the page that asked for it", async () => {
  jest.useFakeTimers();
  resetForTests();
  reducerRegistry.register("system", "system", systemReducer);
  reducerRegistry.replaceReducers();
  const turn = jest.fn();
  sagaRegistry.register("vimo-home-revamp", "turn", function* () {
    yield* waitForPopUpTurn();
    turn();
  });
  store.dispatch(startPasscode());
  store.dispatch({ type: NEXT_BANNER_TO_SHOW });
  await jest.advanceTimersByTimeAsync(5000);
  expect(turn).not.toHaveBeenCalled();
  store.dispatch(endPasscode());
  await jest.advanceTimersByTimeAsync(1000);
  expect(turn).toHaveBeenCalledTimes(1);
});
