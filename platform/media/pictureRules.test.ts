import { pictureName, scaleToFit } from "./pictureRules";

const box = { maxWidth: 1000, maxHeight: 1000 };

test.each([
  ["wide", { width: 4000, height: 3000 }, { width: 1000, height: 750 }],
  ["tall", { width: 1500, height: 3000 }, { width: 500, height: 1000 }],
  ["small", { width: 300, height: 200 }, { width: 300, height: 200 }],
])("a %s picture keeps its shape and never grows", (_, picture, size) => {
  expect(scaleToFit(picture, box)).toEqual(size);
});

test.each([
  ["IMG_0001.HEIC", "IMG_0001.jpg"],
  ["receipt.2.png", "receipt.2.jpg"],
  [null, "photo.jpg"],
])("%s becomes %s when it's saved as JPEG", (name, expected) => {
  expect(pictureName(name, "jpg")).toBe(expected);
});
