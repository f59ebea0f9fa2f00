import { NativeModules, TurboModuleRegistry } from "react-native";

test("packages find the phone's modules in the old place, too", () => {
  const storage = TurboModuleRegistry.get("RNCAsyncStorage");
  expect(storage).toMatchObject({ multiGet: expect.any(Function) });
  expect(NativeModules.RNCAsyncStorage).toBe(storage);
});
