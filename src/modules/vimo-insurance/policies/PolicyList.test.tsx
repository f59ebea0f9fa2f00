// The list of policies as another screen shows it, with a choice of cards and a use of its own for the tap.
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { pick } from "es-toolkit/object/pick";
import { cloneElement, type ReactElement } from "react";
import { Provider } from "react-redux";
import { loadModules, setModuleList } from "@/framework/loadModules";
import { store } from "@/framework/store/storeIndex";
import type { ModuleConfig } from "@/framework/system/types";
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { WindowProvider } from "@/platform/os";
import { signIn } from "@/scripts/tryRequests";
import { moduleList } from "@/src/modules/moduleList";
import type { SectionProps } from "./CardSection";
import { PolicyList } from "./PolicyList";

beforeEach(async () => {
  await signIn();
  setModuleList(moduleList);
  const reply = await duVirFetchWithToken("http://localhost/api/user-config", { method: "GET" });
  const { moduleConfig } = (await reply.json()) as { moduleConfig: ModuleConfig };
  const lines = ["vimo-insurance", "vimo-life", "vimo-gi", "vimo-tenholt"];
  await loadModules({ modules: pick(moduleConfig.modules ?? {}, lines) });
});
afterEach(cleanup);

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

test("all sections stand in one list, each in its place", async () => {
  show();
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

test("another screen chooses the cards, and gets their taps", async () => {
  const open = jest.fn();
  // All of it is new whenever the list is drawn.
  show(([_heading, ...sections]) =>
    sections.map((section) =>
      cloneElement(section as ReactElement<SectionProps>, {
        includePolicyNumbers: ["501-2345678"],
        isMyPrivilegeEntry: true,
        onPressPolicy: (id: string) => open(id),
      }),
    ),
  );
  fireEvent.click(await screen.findByText(/501-2345678/));
  expect(open).toHaveBeenCalledWith("501-2345678");
  expect(texts()).toContain("Life & Protection (1)");
  expect(texts()).not.toContain("Please select your policy:");
});
