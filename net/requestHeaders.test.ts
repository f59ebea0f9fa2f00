import { getVimoHeaders, setVimoHeaders } from "./requestHeaders";

test("a header replaces itself in any letter case", () => {
  setVimoHeaders({ jovId: "42", DeviceID: "d" });
  setVimoHeaders({ JOVID: "" });
  expect(getVimoHeaders()).toEqual({ JOVID: "", DeviceID: "d" });
});
