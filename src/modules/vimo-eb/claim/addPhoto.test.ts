import { PASSCODE_NOT_PASS, SIGN_OUT } from "@/framework/actionTypes";
import { reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import type { Picked } from "@/platform/pickers";
import { calls, simulate } from "@/platform/simulator";
import { addPhoto } from "./addPhoto";
import { changeClaim } from "./changeClaim";
import { begin, claim, POLICY, prepareClaims } from "./testClaim";

const picture: Picked = { assets: [{ uri: "/cache/a.jpg", fileName: "a.jpg", size: 9 }] };
const messages = () => calls("dialogs").flatMap(({ name, args }) => (name === "alert" ? args : []));

beforeEach(prepareClaims);
beforeEach(() => {
  reducerRegistry.register("system", "lock", () => ({ unlocked: true }));
  reducerRegistry.replaceReducers();
  return begin();
});

function choose(source: "camera" | "imageLibrary" | null, picked: Picked = picture): void {
  simulate({ dialogs: { alert: 0, choose: source }, pickers: { picture: picked } });
}

test.each<[what: string, prepare: () => void, told: RegExp[]]>([
  [
    "the camera is refused",
    () => {
      choose("camera");
      simulate({ permissions: { camera: "blocked" } });
    },
    [/can't use the camera/],
  ],
  ["a photo can't be read", () => choose("imageLibrary", { errorMessage: "Broken" }), [/can't be read/]],
  ["none is chosen", () => choose("imageLibrary", { didCancel: true }), []],
  ["neither camera nor album is chosen", () => choose(null), []],
])("when %s, all else stays", async (_what, prepare, told) => {
  prepare();
  const before = claim().form;
  await addPhoto("receipt");
  expect(claim().form).toEqual(before);
  expect(messages()).toEqual(told.map((title) => expect.objectContaining({ title: expect.stringMatching(title) })));
});

test.each<[what: string, meanwhile: () => unknown, isKept: boolean]>([
  ["has changed the form", () => changeClaim({ receiptAmount: "7" }), true],
  ["has been locked out", () => store.dispatch({ type: PASSCODE_NOT_PASS }), true],
  ["has begun another claim", () => begin({ ...POLICY, id: "EB2-1" }), false],
  ["has signed out", () => store.dispatch({ type: SIGN_OUT }), false],
])("a photo that comes when the customer %s", async (_what, meanwhile, isKept) => {
  choose("camera");
  const added = addPhoto("receipt");
  const changed = meanwhile();
  await Promise.all([added, changed]);
  expect(claim().form.files?.receipt).toEqual(isKept ? [{ uri: "/cache/a.jpg", fileName: "a.jpg" }] : undefined);
});
