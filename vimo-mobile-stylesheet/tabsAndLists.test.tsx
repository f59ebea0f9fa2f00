/*
 * Renders the tabs, the service list and the feature grid, and reads the result back from the DOM
 * as plain texts. Small helpers turn the selected tabs, visible services and grid rows into arrays
 * of strings, which the tests compare with the expected ones, including their order.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { simulate } from "@/platform/simulator";
import { FeatureSection } from "./FeatureSection";
import { ServiceCardList } from "./ServiceCardList";
import { Tabs } from "./Tabs";

const tabs = ["a", "b", "c"].map((key) => ({ key, label: `tab ${key}` }));
const activeTabs = () => screen.queryAllByRole("tab", { selected: true }).map((tab) => tab.textContent);

// A missing or empty value selects the first tab, while an unknown one selects none.
it.each([
  [undefined, ["tab a"]],
  ["", ["tab a"]],
  ["c", ["tab c"]],
  ["unknown", []],
])("with the value %j, the active tabs are %j", (value, active) => {
  render(<Tabs tabs={tabs} value={value} />);
  expect(activeTabs()).toEqual(active);
});

it("reports the pressed tab, but doesn't select it itself", () => {
  const onChange = jest.fn();
  render(<Tabs tabs={tabs} onChange={onChange} />);
  fireEvent.click(screen.getByText("tab c"));
  // The arguments are the key and the zero-based index.
  expect(onChange.mock.calls).toEqual([["c", 2]]);
  expect(activeTabs()).toEqual(["tab a"]);
});

describe("a list of services", () => {
  // The titles are single characters because a pattern below finds them by that length.
  const items = ["A", "B", "C"].map((title) => ({ title, services: [{ label: `service ${title}` }] }));
  const shown = () => screen.queryAllByText(/^service/).map((service) => service.textContent);

  it.each([
    ["B", ["service B"]],
    ["unknown", ["service A", "service B", "service C"]],
  ])("begins with the right groups for the default tab %s", (defaultTab, services) => {
    render(<ServiceCardList items={items} defaultTab={defaultTab} />);
    expect(shown()).toEqual(services);
  });

  it("has tabs in reverse order, which filter the groups", () => {
    render(<ServiceCardList items={items} allLabel="Everything" />);
    const labels = screen.getAllByText(/^(Everything|.)$/).map((label) => label.textContent);
    // The first four are the tabs, with the groups reversed after the label for all. The last
    // three are the headings of the groups, in their given order.
    expect(labels).toEqual(["Everything", "C", "B", "A", "A", "B", "C"]);
    // "C" occurs as a tab and as a heading. The tab comes first in the document.
    fireEvent.click(screen.getAllByText("C")[0] as Element);
    expect(shown()).toEqual(["service C"]);
  });
});

it("inactive pills have dark text", () => {
  render(<Tabs tabs={tabs} varient="pill" />);
  expect(getComputedStyle(screen.getByText("tab b")).color).toBe("rgb(51, 51, 51)");
});

describe("features", () => {
  const features = (...titles: string[]) => titles.map((title) => ({ title, onPress() {} }));
  const numbered = (name: string, count: number) => features(...Array.from({ length: count }, (_, i) => `${name}${i}`));
  // Buttons in the same row share a parent, and the set keeps each parent once, in document order.
  const lines = () => [...new Set(screen.getAllByRole("button").map((button) => button.parentElement as Element))];
  // An empty cell, which fills up a row, becomes "-".
  const inWords = (line: Element) => [...line.children].map((cell) => cell.textContent || "-").join(" ");

  // In the first case, 2 + 5 = 7 features fill a row of four and leave three for the next, so one
  // empty cell follows. In the second, the six for insurance have a row of their own.
  it.each([
    [2, 5, ["i0 i1 h0 h1", "h2 h3 h4 -"]],
    [6, 3, ["i0 i1 i2 i3 i4 i5", "h0 h1 h2 -"]],
    [1, 1, ["i0 h0"]],
  ])("%d for insurance and %d for health are in the right rows", (insurance, health, rows) => {
    render(<FeatureSection insuranceFeatures={numbered("i", insurance)} healthFeatures={numbered("h", health)} />);
    expect(lines().map(inWords)).toEqual(rows);
  });

  it("have fewer columns if a caption is too wide, and the same font size", () => {
    // The narrow window must be set before rendering. The five features then take rows of three,
    // with one empty cell at the end.
    simulate({ device: { window: { width: 320, height: 568 } } });
    const insurance = features("Claims", "Doctors", "Cards", "Teleconsultation");
    render(<FeatureSection insuranceFeatures={insurance} healthFeatures={features("Wellness")} />);
    expect(lines().map(inWords)).toEqual(["Claims Doctors Cards", "Teleconsultation Wellness -"]);
    const sizes = screen.getAllByText(/./).map((caption) => getComputedStyle(caption).fontSize);
    // A set of size 1 means that all captions have the same font size, also across the rows.
    expect(new Set(sizes).size).toBe(1);
  });
});
