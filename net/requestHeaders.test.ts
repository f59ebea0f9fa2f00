import { getVimoHeaders, setVimoHeaders } from "./requestHeaders";

test("a header replaces the one with the same name, in upper or lower case", () => {
  setVimoHeaders({ jovId: "42", DeviceID: "d" });
  setVimoHeaders({ JOVID: "" });
  expect(getVimoHeaders()).toEqual({ JOVID: "", DeviceID: "d" });
});
