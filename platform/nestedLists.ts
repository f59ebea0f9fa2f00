/**
 * Lists within a list have to know where they are, to draw what is in view. A phone tells each whenever it moves.
 * `list` is the outer one's reference.
 */
export function measureNestedLists(_list: unknown): void {}
