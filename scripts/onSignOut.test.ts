import { runSignOutHooks, setModuleList } from "@/framework/loadModules";
import { resetForTests } from "@/framework/resetForTests";
import { exists, folders, writeText } from "@/platform/storage/files";
import { moduleList } from "@/src/modules/moduleList";
import { photoFolder } from "@/src/modules/vimo-eb/claim/photoFiles";

test("a sign-out deletes the customer's documents and the photos of their claims, and no other files", async () => {
  resetForTests();
  setModuleList(moduleList);
  const { cache, temporary, documents } = folders();
  const opened = [
    `${cache}/Policy.pdf`,
    `${cache}/policy-documents/1/Card.pdf`,
    `${temporary}/Claim.pdf`,
    `${photoFolder("1")}/a.jpg`,
  ];
  const kept = `${documents}/kept.json`;
  for (const path of [...opened, kept]) await writeText(path, "Chan Tai Man");
  await runSignOutHooks();
  expect(await Promise.all([...opened, kept].map(exists))).toEqual([false, false, false, false, true]);
});
