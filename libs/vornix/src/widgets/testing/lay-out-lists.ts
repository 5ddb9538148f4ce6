const rectOf = (height: number) => {
  const rect = { x: 0, y: 0, top: 0, left: 0, right: 390, bottom: height, width: 390, height };
  return { ...rect, toJSON: () => rect };
};

/** Without this, a `LongList` renders no rows in jsdom, which has no layout. */
export function layOutLists() {
  HTMLElement.prototype.getBoundingClientRect = () => rectOf(20);
}
