// For tests: signs a customer in, and loads this feature with the sandbox's settings.
import { pick } from "es-toolkit/object/pick";
import { loadModules, setModuleList } from "@/framework/loadModules";
import type { ModuleConfig } from "@/framework/system/types";
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { readSandbox } from "@/scripts/connectSandbox";
import { signIn } from "@/scripts/requestHelpers";
import { moduleList } from "@/src/modules/moduleList";
import { registerPersistedReducer as registerTerms } from "@/src/modules/vimo-tnc/persistedReducer";
import { registerPersistedReducer } from "./persistedReducer";

const modulesOf = (info: unknown) => (info as { moduleConfig: ModuleConfig }).moduleConfig.modules ?? {};

export async function signInForPrivileges(): Promise<void> {
  await signIn();
  registerTerms();
  registerPersistedReducer();
  setModuleList(moduleList);
  const before = modulesOf(await readSandbox("/api/app-info"));
  const reply = await duVirFetchWithToken("http://localhost/api/user-config", { method: "GET" });
  const after = modulesOf(await reply.json());
  const names = ["vimo-home-revamp", "vimo-common", "vimo-my-privileges"];
  await loadModules({ modules: { ...pick(before, ["vimo-tnc"]), ...pick(after, names) } });
}
