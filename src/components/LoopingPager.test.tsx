import { act, render } from "@testing-library/react";
import { Text } from "react-native";
import { LoopingPager } from "./LoopingPager";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

function draw(onTurn: (index: number) => void) {
  const pager = (dwell?: number) => (
    <LoopingPager width={300} dwell={dwell} onTurn={onTurn}>
      <Text>One</Text>
      <Text>Two</Text>
    </LoopingPager>
  );
  const { rerender, unmount } = render(pager(4000));
  return { setDwell: (dwell?: number) => rerender(pager(dwell)), unmount };
}

test("pages turn by themselves, until they are told to stay or their screen closes", () => {
  const turns: number[] = [];
  const { setDwell, unmount } = draw((index) => turns.push(index));
  pass(3999);
  expect(turns).toEqual([0]);
  pass(1);
  pass(4000);
  expect(turns).toEqual([0, 1, 0]);

  setDwell(undefined);
  pass(60_000);
  expect(turns).toEqual([0, 1, 0]);

  setDwell(4000);
  unmount();
  expect(jest.getTimerCount()).toBe(0);
});
