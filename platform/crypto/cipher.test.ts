const phone = jest.requireActual<typeof import("./cipher")>("./cipher.ts");
const browser = jest.requireActual<typeof import("./cipher")>("./cipher.web.ts");

const key = new Uint8Array(32).fill(7);
const nonce = new Uint8Array(12).fill(1);
const bytes = new TextEncoder().encode("保單 1234");

test.each([
  ["the phone", phone, browser],
  ["the browser", browser, phone],
])("bytes that %s has encrypted can only be decrypted with the same key and nonce", async (_, one, other) => {
  const sealed = await one.seal(key, nonce, bytes);
  expect(await one.unseal(key, nonce, sealed)).toEqual(bytes);
  expect(await other.unseal(key, nonce, sealed)).toEqual(bytes);

  const changed = sealed.with(0, (sealed[0] ?? 0) ^ 1);
  await expect(one.unseal(key, nonce, changed)).rejects.toThrow();
  await expect(one.unseal(key.with(0, 8), nonce, sealed)).rejects.toThrow();
  await expect(one.unseal(key, nonce.with(0, 8), sealed)).rejects.toThrow();
});
