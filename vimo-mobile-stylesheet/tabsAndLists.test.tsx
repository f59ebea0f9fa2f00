import { fireEvent, render, screen } from "@testing-library/react";
import { FeatureSection } from "./FeatureSection";
import { ServiceCardList } from "./ServiceCardList";
import { Tabs } from "./Tabs";

const tabs = ["a", "b", "c"].map((key) => ({ key, label: `tab ${key}` }));
const activeTabs = () => screen.queryAllByRole("tab", { selected: true }).map((tab) => tab.textContent);

it.each([
  [undefined, ["tab a"]],
  ["", ["tab a"]],
  ["c", ["tab c"]],
  ["unknown", []],
])("of three tabs, %j marks %j", (value, active) => {
  render(<Tabs tabs={tabs} value={value} />);
  expect(activeTabs()).toEqual(active);
});

it("tells which tab was pressed and leaves the choice to the screen", () => {
  const onChange = jest.fn();
  render(<Tabs tabs={tabs} onChange={onChange} />);
  fireEvent.click(screen.getByText("tab c"));
  expect(onChange.mock.calls).toEqual([["c", 2]]);
  expect(activeTabs()).toEqual(["tab a"]);
});

describe("services by group", () => {
  const items = ["A", "B", "C"].map((title) => ({ title, services: [{ label: `service ${title}` }] }));
  const shown = () => screen.queryAllByText(/^service/).map((service) => service.textContent);

  it.each([
    ["B", ["service B"]],
    ["unknown", ["service A", "service B", "service C"]],
  ])("begin with %s", (defaultTab, services) => {
    render(<ServiceCardList items={items} defaultTab={defaultTab} />);
    expect(shown()).toEqual(services);
  });

  it("follow the tabs, whose order is turned round", () => {
    render(<ServiceCardList items={items} allLabel="Everything" />);
    const labels = screen.getAllByText(/^(Everything|.)$/).map((label) => label.textContent);
    expect(labels).toEqual(["Everything", "C", "B", "A", "A", "B", "C"]);
    fireEvent.click(screen.getAllByText("C")[0] as Element);
    expect(shown()).toEqual(["service C"]);
  });
});

it.each([
  [2, 5, ["i0 i1 h0 h1", "h2 h3 h4"]],
  [6, 3, ["i0 i1 i2 i3 i4 i5", "h0 h1 h2"]],
  [1, 1, ["i0 h0"]],
])("puts %d insurance and %d health features into rows", (insurance, health, rows) => {
  const features = (name: string, count: number) =>
    Array.from({ length: count }, (_, index) => ({ title: `${name}${index}`, onPress() {} }));
  render(<FeatureSection insuranceFeatures={features("i", insurance)} healthFeatures={features("h", health)} />);
  const lines = new Map<Element | null, string[]>();
  for (const button of screen.getAllByRole("button")) {
    lines.set(button.parentElement, [...(lines.get(button.parentElement) ?? []), button.textContent ?? ""]);
  }
  expect([...lines.values()].map((line) => line.join(" "))).toEqual(rows);
});
