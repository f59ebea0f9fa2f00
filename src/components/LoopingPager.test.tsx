import { act, createEvent, fireEvent, render, screen } from "@testing-library/react";
import { Pressable, Text } from "react-native";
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

test("pages turn by themselves, until `dwell` is removed or the screen closes", () => {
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

test("dragging a page with the mouse doesn't press it", () => {
  const press = jest.fn();
  const turns: number[] = [];
  render(
    <LoopingPager width={300} onTurn={(index) => turns.push(index)}>
      <Pressable onPress={press}>
        <Text>One</Text>
      </Pressable>
      <Text>Two</Text>
    </LoopingPager>,
  );
  const page = screen.getByText("One");
  const moveMouse = (type: "mouseDown" | "mouseMove" | "mouseUp", pageX: number) =>
    fireEvent(page, Object.assign(createEvent[type](page, { buttons: 1 }), { pageX, pageY: 0 }));
  moveMouse("mouseDown", 250);
  moveMouse("mouseMove", 200);
  moveMouse("mouseMove", 100);
  moveMouse("mouseUp", 100);
  fireEvent.click(page);
  expect([turns, press.mock.calls]).toEqual([[0, 1], []]);
  pass(10);
  fireEvent.click(page);
  expect(press).toHaveBeenCalled();
});
