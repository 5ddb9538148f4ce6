/** Seeded chance: the same name always draws the same picture. */
export function seeded(name) {
  // Each call of `seeded` keeps its own state, and every draw moves it one step on. An extra draw
  // in the middle of a recipe therefore changes all values drawn after it.
  let state = 2166136261;
  for (const letter of name) state = Math.imul(state ^ letter.charCodeAt(0), 16777619);
  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
  return {
    next,
    between: (low, high) => low + (high - low) * next(),
    around: (middle, spread) => middle + spread * (next() * 2 - 1),
    pick: (list) => list[Math.floor(next() * list.length)],
    turn: () => next() * Math.PI * 2,
  };
}
