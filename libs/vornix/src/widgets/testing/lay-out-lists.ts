const rectOf = (height: number) => {
  const rect = { x: 0, y: 0, top: 0, left: 0, right: 390, bottom: height, width: 390, height };
  return { ...rect, toJSON: () => rect };
};

/**
 * For tests of what stands in a `LongList`, which draws only what is in sight: in jsdom nothing has a
 * size. With this, some thirty rows are.
 */
export function layOutLists() {
  HTMLElement.prototype.getBoundingClientRect = () => rectOf(20);
}
