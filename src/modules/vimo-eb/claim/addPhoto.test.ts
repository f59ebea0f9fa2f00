import { PASSCODE_NOT_PASS, SIGN_OUT } from "@/framework/actionTypes";
import { reducerRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { persistStore, store } from "@/framework/store/storeIndex";
import type { Picked } from "@/platform/media/pickers";
import { calls, simulate } from "@/platform/simulator";
import { exists, writeText } from "@/platform/storage/files";
import { registerPersistedReducer as registerLogin } from "@/src/modules/vimo-login/persistedReducer";
import { registerPersistedReducer as registerProfile } from "@/src/modules/vimo-profile/persistedReducer";
import { getPhotoPlace } from "@/src/shared/policies/group/selectors";
import { registerPersistedReducer } from "../persistedReducer";
import { addPhoto } from "./addPhoto";
import { changeClaim } from "./changeClaim";
import { addPendingPhoto } from "./pendingPhoto";
import { photoFolder } from "./photoFiles";
import { beginClaim, claim, hasUnsentClaim, OTHER_POLICY, prepareClaims, until } from "./testClaim";

const messages = () => calls("dialogs").flatMap(({ name, args }) => (name === "alert" ? args : []));

const saves = () => calls("secureStore").filter(({ name }) => name === "set").length;

let claimId: string;
let uri: string;

beforeEach(prepareClaims);
beforeEach(async () => {
  reducerRegistry.register("system", "lock", () => ({ unlocked: true }));
  reducerRegistry.replaceReducers();
  claimId = await beginClaim();
  uri = `${photoFolder(claimId)}/a.jpg`;
  await writeText(uri, "a receipt");
});

const picture = (): Picked => ({ assets: [{ uri, fileName: "a.jpg", size: 9 }] });
const choose = (source: "camera" | "imageLibrary" | null, picked: Picked = picture()) =>
  simulate({ dialogs: { alert: 0, choose: source }, pickers: { picture: picked } });

test.each<[what: string, prepare: () => void, titles: RegExp[]]>([
  [
    "the camera isn't allowed",
    () => {
      choose("camera");
      simulate({ permissions: { camera: "blocked" } });
    },
    [/can't use the camera/],
  ],
  ["a photo can't be read", () => choose("imageLibrary", { errorMessage: "Broken" }), [/can't be read/]],
  [
    "the phone is full",
    () => choose("imageLibrary", { errorMessage: "No space left on device" }),
    [/^Your phone is full$/],
  ],
  ["no photo is chosen", () => choose("imageLibrary", { didCancel: true }), []],
  ["neither camera nor album is chosen", () => choose(null), []],
])("if %s, the claim doesn't change", async (_what, prepare, titles) => {
  prepare();
  const before = claim().form;
  await addPhoto({ claimId, category: "receipt" });
  expect(claim().form).toEqual(before);
  expect(messages()).toEqual(titles.map((title) => expect.objectContaining({ title: expect.stringMatching(title) })));
});

test.each<[what: string, meanwhile: () => unknown, isKept: boolean]>([
  ["is added to a form that has changed meanwhile", () => changeClaim(claimId, { receiptAmount: "7" }), true],
  ["is added while the app is locked", () => store.dispatch({ type: PASSCODE_NOT_PASS }), true],
  ["is added after the customer has begun another claim", () => beginClaim(OTHER_POLICY), true],
  ["is deleted after a sign-out", () => store.dispatch({ type: SIGN_OUT }), false],
])("a photo that arrives late %s", async (_what, meanwhile, isKept) => {
  choose("camera");
  const added = addPhoto({ claimId, category: "receipt" });
  const changed = meanwhile();
  await Promise.all([added, changed]);
  expect([hasUnsentClaim(), await exists(uri)]).toEqual([isKept, isKept]);
  if (isKept) expect(claim().form.files).toEqual({ receipt: [{ uri, fileName: "a.jpg" }] });
});

test.each<[what: string, pending: () => Picked, hasReceipt: boolean]>([
  ["the photo is added to the box that it was taken for", picture, true],
  ["the claim doesn't change if there is no photo", () => ({ didCancel: true }), false],
])("if Android kills the app while the camera is open, %s", async (_what, pending, hasReceipt) => {
  await persistStore();
  changeClaim(claimId, { receiptAmount: "7" });
  // Without `pickers.picture`, the simulated camera stays open.
  simulate({ dialogs: { choose: "camera" }, pickers: { pending: pending() } });
  const savedBefore = saves();
  addPhoto({ claimId, category: "receipt" });
  await until(() => calls("pickers").length > 0);
  expect(saves()).toBeGreaterThan(savedBefore);

  resetForTests();
  registerLogin();
  registerProfile();
  registerPersistedReducer();
  reducerRegistry.replaceReducers();
  await persistStore();
  await addPendingPhoto();
  expect(claim().form).toMatchObject({ receiptAmount: "7" });
  expect(claim().form.files?.receipt).toEqual(hasReceipt ? [{ uri, fileName: "a.jpg" }] : undefined);
  expect(getPhotoPlace(store.getState())).toBeUndefined();
});
