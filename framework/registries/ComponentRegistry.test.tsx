import { render, screen } from "@testing-library/react";
import { useEffect } from "react";
import { Text, View } from "react-native";
import { ComponentRegistry, type OnRef } from "./ComponentRegistry";
import { EhubCardViewRegistry } from "./EhubCardViewRegistry";
import { MyPrivilegesCardViewRegistry } from "./MyPrivilegesCardViewRegistry";

interface Props {
  name: string;
  onRef?: OnRef;
  label?: string;
}

function Section({ name, onRef, label = "" }: Props) {
  // Reports its name as the ref, so the test can compare a plain string. The cleanup calls `onRef`
  // without an argument, which leaves undefined in the registry.
  useEffect(() => {
    onRef?.(name);
    return () => onRef?.();
  }, [name, onRef]);
  return <Text>{name + label}</Text>;
}

/**
 * Each call makes a new component, but equal names give equal keys, so the registry can treat two
 * of them as duplicates.
 */
const section = (name: string) =>
  Object.assign((props: Omit<Props, "name">) => <Section name={name} {...props} />, { displayName: name });

const drawn = () => screen.queryAllByText(/./).map(({ textContent }) => textContent);

test("sections are in the order of their priority, then of their modules' registration", () => {
  const registry = new ComponentRegistry();
  const A = section("A");
  registry.register("life", A, 100);
  registry.register("life", section("Last"));
  registry.register("gi", section("Renewal"), 20, "policyrenewal");
  registry.register("gi", section("B"), 100);
  // Ignored: module, name, priority and uid equal those of the first A. The next line differs in
  // its uid, so A is drawn twice.
  registry.register("life", section("A"), 100);
  registry.register("life", A, 100, null, "again");

  const { rerender, unmount } = render(<View>{registry.render({ label: "!" })}</View>);
  // Renewal has 20 and Last has the default 9999. Both A and B have 100, and life was registered
  // before gi, so A precedes B.
  expect(drawn()).toEqual(["Renewal!", "A!", "A!", "B!", "Last!"]);
  // Renewal belongs to another feature id and drops out, while sections without an id stay.
  rerender(<View>{registry.render({}, undefined, "mypolicy")}</View>);
  expect(drawn()).toEqual(["A", "A", "B", "Last"]);

  // Changes both gi sections to 1, but Renewal is still filtered out, so B leads.
  registry.updateHomeComponent({ moduleName: "gi" }, { priority: 1 });
  rerender(<View>{registry.render({}, undefined, "mypolicy")}</View>);
  expect(drawn()[0]).toBe("B");

  expect(registry.getRefs().get("giB")).toBe("B");
  unmount();
  expect(registry.getRefs().get("giB")).toBeUndefined();

  registry.clear();
  expect(registry.render({})).toBeNull();
  // Clearing empties the lists and keeps the modules.
  expect([...registry.getComponents().keys()]).toEqual(["life", "gi"]);
});

test("partner cards are in the order of the hub's list, and a privilege's details have precedence", () => {
  const privileges = new MyPrivilegesCardViewRegistry();
  const hub = new EhubCardViewRegistry(privileges);
  hub.register("a", section("CardA"), section("DetailsA"), 1);
  hub.register("b", section("CardB"), null, 2);
  hub.register("b", section("Ignored"));

  // The first "a" gives way to the later one and "none" has no card, which leaves b, then a,
  // despite a's lower priority number.
  const listed = ["a", "none", "b", "a"].map((modulesName) => ({ modulesName }));
  const { rerender } = render(<View>{hub.renderCardView("hub", listed)}</View>);
  expect(drawn()).toEqual(["CardB", "CardA"]);
  expect(hub.renderCardView("hub", [{ modulesName: "none" }])).toBeNull();

  expect(hub.renderDetailsView("b")).toBeNull();
  rerender(<View>{hub.renderDetailsView("a")}</View>);
  expect(drawn()).toEqual(["DetailsA"]);
  // The privilege's id is F, but details are looked up by module name, so this one now replaces
  // DetailsA.
  privileges.register("a", "F", section("Card"), section("Privilege"), { homeScreenId: "h", detailScreenId: "d" });
  expect([...privileges.get().keys()]).toEqual(["F", "Fdisabled", "Flocked"]);
  rerender(<View>{hub.renderDetailsView("a")}</View>);
  expect(drawn()).toEqual(["Privilege"]);
});
