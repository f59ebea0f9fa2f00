import { readMessage } from "./messageContent";

test("rows have their number on the left, and rows without a text are left out", () => {
  const bullets = { bullet1: "1. Call us", bullet10: "last", bullet2: "無空格", bullet4: "", bullet11: "too many" };
  expect(readMessage({ ...bullets, numberOfBullets: "10" }).bullets).toEqual([
    ["1. ", "Call us"],
    ["", "無空格"],
    ["", "last"],
  ]);
  for (const numberOfBullets of [undefined, "0", "-1", "many"]) {
    expect(readMessage({ ...bullets, numberOfBullets }).bullets).toEqual([]);
  }
});

test("a width without a height has no effect, nor has a margin without an alignment", () => {
  const { picture, title, subtitle } = readMessage({ imageWidth: "50", titleMarginTop: "8", subtitleMarginTop: "0" });
  expect(picture).toMatchObject({ width: 247, height: 144 });
  expect([title.style, subtitle.style.marginTop]).toEqual([{}, 0]);
  expect(readMessage({ titleMarginTop: "8", titleAlignment: "center" }).title.style).toEqual({
    textAlign: "center",
    marginTop: 8,
  });
});
