import { reducerRegistry } from "@/framework/registries";
import { calls } from "@/platform/simulator";
import { signIn } from "@/scripts/requestHelpers";
import { fetchDocuments } from "./documentService";

test("numbers that a policy doesn't have are empty in the request", async () => {
  await signIn();
  const settings = { apiUrl: "http://localhost/api/group-documents" };
  reducerRegistry.register("vimo-eb-revamp", "config", () => settings);
  reducerRegistry.replaceReducers();
  await fetchDocuments({ policyNumber: "EB1", entityCode: "HK" }).catch(() => undefined);
  const address = String(calls("http").at(-1)?.args[1]);
  expect(address).toMatch(/policyNumber=EB1&entityCode=HK&locale=EN&certificateNumber=&dependentNumber=$/);
});
