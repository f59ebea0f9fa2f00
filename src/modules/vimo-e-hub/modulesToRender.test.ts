import { modulesToRender } from "./modulesToRender";

const feature = (id: string, visible?: boolean) => ({ id, visible });

test.each`
  codes                     | features                                                | mapping                   | shown
  ${["abc", "XyzDisabled"]} | ${[feature("ABC", true), feature("xyzdisabled", true)]} | ${{ abc: "A", xyz: "B" }} | ${["A", "B locked"]}
  ${["XyzDisabled"]}        | ${[feature("XYZ", true)]}                               | ${{ xyz: "B" }}           | ${[]}
  ${["abc"]}                | ${[feature("abc")]}                                     | ${{ abc: "A" }}           | ${[]}
  ${["abc"]}                | ${[feature("abc", true), feature("ABC", false)]}        | ${{ abc: "A" }}           | ${[]}
  ${["constructor"]}        | ${[feature("constructor", true)]}                       | ${{}}                     | ${[]}
`("$codes give the cards $shown", ({ codes, features, mapping, shown }) => {
  const cards = modulesToRender(codes, features, mapping);
  expect(cards.map(({ modulesName, isLocked }) => modulesName + (isLocked ? " locked" : ""))).toEqual(shown);
});
