/** Smooth noise for grain, char and crumple: about -1 to 1, changing over a distance of 1. */
const size = 256;
const lattice = new Float32Array(size * size);
let state = 12345;
for (let index = 0; index < lattice.length; index++) {
  // Keeps 31 bits, which the next line scales to between -1 and 1. The fixed start gives the same
  // lattice in every run.
  state = (Math.imul(state, 1103515245) + 12345) & 0x7fffffff;
  lattice[index] = state / 0x3fffffff - 1;
}

export function noise(x, y) {
  const left = Math.floor(x);
  const top = Math.floor(y);
  const u = x - left;
  const v = y - top;
  // Flattens the slope at both ends of a cell, so neighbouring cells join without a crease: 0.25
  // becomes 0.156.
  const fadeU = u * u * (3 - 2 * u);
  const fadeV = v * v * (3 - 2 * v);
  // Wraps every 256 cells, below zero too: -1 becomes 255.
  const column = left & 255;
  const nextColumn = (left + 1) & 255;
  const row = (top & 255) << 8;
  const nextRow = ((top + 1) & 255) << 8;
  const upper = lattice[row | column] + (lattice[row | nextColumn] - lattice[row | column]) * fadeU;
  const lower =
    lattice[nextRow | column] + (lattice[nextRow | nextColumn] - lattice[nextRow | column]) * fadeU;
  return upper + (lower - upper) * fadeV;
}

/** Noise over three scales at once. */
export const rough = (x, y) =>
  noise(x, y) * 0.57 + noise(x * 2.1 + 17, y * 2.1 + 5) * 0.29 + noise(x * 4.3 + 3, y * 4.3) * 0.14;
