import { NativeModules, TurboModuleRegistry } from "react-native";

test("older packages find the phone's modules in `NativeModules`", () => {
  const storage = TurboModuleRegistry.get("RNCAsyncStorage");
  expect(storage).toMatchObject({ multiGet: expect.any(Function) });
  expect(NativeModules.RNCAsyncStorage).toBe(storage);
});
