import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { store } from "@/framework/store/storeIndex";
import { readSandbox, simulateFault } from "@/scripts/connectSandbox";
import { signInForPrivileges } from "../testCustomer";
import { LeadFormScreen } from "./LeadFormScreen";

const enter = (label: string, value: string) => fireEvent.change(screen.getByLabelText(label), { target: { value } });

/** Resolves with the ids of all leads that have reached the insurer. */
async function arrived(): Promise<string[]> {
  const requests = (await readSandbox("/sandbox/requests")) as { path: string; body: string }[];
  return requests.filter(({ path }) => path.startsWith("/api/leads")).map(({ body }) => JSON.parse(body).transactionid);
}

/** Presses the button until a lead arrives, since the button ignores a second press within a second. */
async function submit(): Promise<void> {
  const before = (await arrived()).length;
  const press = async () => {
    fireEvent.click(screen.getByText("SUBMIT"));
    expect((await arrived()).length).toBeGreaterThan(before);
  };
  await waitFor(press, { timeout: 5000 });
}

test("a lead that is sent again after a failure keeps its id until the customer changes it", async () => {
  await signInForPrivileges();
  await simulateFault({ route: "/api/leads/*", status: 500 });
  render(
    <Provider store={store}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <LeadFormScreen form="leadGeneration" />
      </SafeAreaInsetsContext>
    </Provider>,
  );
  enter("Name, required", "Chan Tai Man");
  enter("Mobile, required", "51234567");
  await submit();
  await submit();
  expect(new Set(await arrived()).size).toBe(1);
  enter("Mobile, required", "61234567");
  await submit();
  expect(new Set(await arrived()).size).toBe(2);
});
