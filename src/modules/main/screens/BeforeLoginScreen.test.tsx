import { cleanup, fireEvent, screen, waitFor } from "@testing-library/react";
import { BEFORE_LOGIN_REDIRECT } from "@/framework/actionTypes";
import { logQueue } from "@/framework/log/LogQueue";
import { store } from "@/framework/store/storeIndex";
import { connectSandbox, holdResponses, simulateFault } from "@/scripts/connectSandbox";
import { prepare, show } from "../testPhone";
import { beforeLoginScreen } from "./BeforeLoginScreen";

beforeEach(async () => {
  // React logs the errors that the boundaries catch.
  jest.spyOn(console, "error").mockImplementation(() => undefined);
  prepare();
  await connectSandbox();
});
afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

test("the LOGIN button stays if the content can't be rendered", async () => {
  await simulateFault({ route: "/content/api/v2/documents/search", body: { results: [{ id: "1", data: null }] } });
  await show(beforeLoginScreen);
  const log = () => logQueue.getLogs().map(({ message }) => message);
  await waitFor(() => expect(log()).toContainEqual(expect.stringContaining("Quick links failed")));
  expect(screen.getByTestId("button-login")).toBeTruthy();
});

test("a document with invalid fields doesn't affect the others", async () => {
  const title = [{ type: "paragraph", text: "no plain text" }];
  const documents = [
    { id: "1", data: { title, thumbnail: [{ tagline: title, vertical_image: { src: title } }] } },
    { id: "2", data: { title: "Find a clinic", thumbnail: [{ tagline: "One check-up a year" }] } },
  ];
  await simulateFault({ route: "/content/api/v2/documents/search", body: { results: documents } });
  await show(beforeLoginScreen);
  expect(await screen.findAllByText("Find a clinic")).toBeTruthy();
  expect(await screen.findAllByText("One check-up a year")).toBeTruthy();
});

test("a press on a placeholder does nothing, and LOGIN works while the content loads", async () => {
  holdResponses("/content/");
  const dispatch = jest.spyOn(store, "dispatch");
  await show(beforeLoginScreen);
  for (const place of screen.getAllByTestId(/^button-goto-/)) fireEvent.click(place);
  const sent = () => dispatch.mock.calls.filter(([{ type }]) => type === BEFORE_LOGIN_REDIRECT);
  expect(sent()).toEqual([]);
  fireEvent.click(screen.getByTestId("button-login"));
  expect(sent()).toHaveLength(1);
});
