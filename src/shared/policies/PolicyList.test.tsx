// The list of policies as other screens use it, with their own choice of cards and their own action for a press.
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { pick } from "es-toolkit/object/pick";
import { cloneElement, type ReactElement } from "react";
import { Provider } from "react-redux";
import { loadModules, setModuleList } from "@/framework/loadModules";
import { store } from "@/framework/store/storeIndex";
import type { ModuleConfig } from "@/framework/system/types";
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { WindowProvider } from "@/platform/device/os";
import { simulateFault } from "@/scripts/connectSandbox";
import { signIn } from "@/scripts/requestHelpers";
import { moduleList } from "@/src/modules/moduleList";
import { PolicyList } from "./PolicyList";
import type { SectionProps } from "./PolicyListSection";
import type { PolicyRecord } from "./policyTypes";

beforeEach(async () => {
  // Must come first, since the settings below are requested with the customer's token.
  await signIn();
  setModuleList(moduleList);
  const reply = await duVirFetchWithToken("http://localhost/api/user-config", { method: "GET" });
  const { moduleConfig } = (await reply.json()) as { moduleConfig: ModuleConfig };
  // The modules whose policies these tests show. `pick` drops the rest of the configuration, so
  // other modules aren't loaded.
  const lines = ["vimo-insurance", "vimo-life", "vimo-gi", "vimo-tenholt"];
  await loadModules({ modules: pick(moduleConfig.modules ?? {}, lines) });
});
// `texts` searches the whole document, so cards left from an earlier test would be counted too.
afterEach(cleanup);

/**
 * Reads headings and cards in document order, which lets a test check the order across sections.
 * The text is cut at "Riders", so a card with riders compares like one without. Hotline numbers
 * have the role of a link and don't appear here.
 */
const texts = () =>
  [...document.querySelectorAll("[role=heading], [role=button]")].map(({ textContent }) =>
    textContent?.replace(/Riders.*/, ""),
  );

function show(renderPolicyCards?: (sections: readonly ReactElement[]) => readonly ReactElement[]) {
  render(
    <Provider store={store}>
      <PolicyList componentId="1" featureId="mypolicy" renderPolicyCards={renderPolicyCards} />
    </Provider>,
    { wrapper: WindowProvider },
  );
}

test("all sections are in one list, in their order", async () => {
  const reply = await duVirFetchWithToken("http://localhost/api/policies?featureName=mypolicy", { method: "GET" });
  const policies = (await reply.json()) as PolicyRecord[];
  // The list renders ten rows at first. Without the Macau policy, these include all sections.
  await simulateFault({ route: "/api/policies", body: policies.filter(({ policy }) => policy?.entityCode !== "LMA") });
  show();
  // `texts` reads the page at once, so the test must first wait until a card is there.
  await screen.findByText(/501-2345678/);
  expect(texts()).toEqual([
    "Please select your policy:",
    "Individual Health & Protection (1)",
    expect.stringMatching(/^Care Plus.*G7654321$/),
    "Life & Protection (2)",
    expect.stringMatching(/^Step Ahead.*501-2345678$/),
    expect.stringMatching(/^Anchor.*501-3456780$/),
    "Home (1)",
    expect.stringMatching(/^Home Contents.*20241180HC$/),
  ]);
});

test("incomplete records don't hide other policies, and a policy that the service sends twice has two cards", async () => {
  const logError = jest.spyOn(console, "error");
  // The base of each record. `fields` changes the policy itself, and `others` is placed beside it,
  // since riders can arrive at either level.
  const plan = { entityCode: "LHK", policyCategory: "SAVINGS_PRODUCT", policyName: { en: "Saver" } };
  const record = (policyNumber: string, fields = {}, others = {}) => ({
    policy: { ...plan, policyNumber, ...fields },
    ...others,
  });
  const body = [
    null,
    {},
    record("1", { partyRoleCd: null, trusteeFlag: null }),
    record("2", { policyRiders: null }, { policyRiders: [null, { planName: { en: "Accident" } }] }),
    record("3", { policyName: null }, { policyRiders: {} }),
    record("4"),
    record("4"),
    record("5", { policyName: { en: { text: "Saver" } }, policyCategory: { en: "SAVINGS_PRODUCT", zh: "儲蓄" } }),
    record("6", { policyNumber: 6, certificateNumber: {} }, { policyRiders: [{ planName: ["Accident"] }] }),
  ];
  await simulateFault({ route: "/api/policies", body });
  show();
  await screen.findAllByText(/PN: 4/);
  const savers = ["1", "2", "4", "4", "6"].map((number) => `SaverPN: ${number}`);
  // Nine entries give seven cards: null and {} have no policy and drop out. Policies 3 and 5 have
  // no usable name, so they show the number alone and come after the named ones. Policy 6 keeps
  // its numeric policy number, and its malformed certificate number is left out.
  expect(texts().slice(1)).toEqual(["Savings (7)", ...savers, "PN: 3", "PN: 5"]);
  // `getByText` throws if it finds several matches, so this also checks that the malformed rider
  // of policy 6 isn't shown.
  expect(screen.getByText("Accident")).toBeTruthy();
  // React reports duplicate keys through `console.error`, so this fails if the two cards of policy
  // 4 share a key.
  expect(logError).not.toHaveBeenCalled();
});

test("another screen can choose the cards, and gets the presses on them", async () => {
  const open = jest.fn();
  // All elements and functions are new at each render. The list must be able to handle this.
  show(([_heading, ...sections]) =>
    sections.map((section) =>
      cloneElement(section as ReactElement<SectionProps>, {
        includePolicyNumbers: ["501-2345678"],
        isMyPrivilegeEntry: true,
        // The wrapper passes on the id alone. A card can send more arguments, and
        // `toHaveBeenCalledWith` compares all of them.
        onPressPolicy: (id: string) => open(id),
      }),
    ),
  );
  fireEvent.click(await screen.findByText(/501-2345678/));
  expect(open).toHaveBeenCalledWith("501-2345678");
  // The first test counts two policies here. The filter by number must reduce the count in the
  // heading too, not just the cards.
  expect(texts()).toContain("Life & Protection (1)");
  expect(texts()).not.toContain("Please select your policy:");
});
