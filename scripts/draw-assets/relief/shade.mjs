/**
 * Lights a scene from the upper left, with soft shadows, and gives its picture as RGBA bytes.
 * Where a scene has no table, the picture is transparent but for the shadows. `smooth` suits things
 * with straight, bright edges, such as a phone's screen.
 */
const sun = { x: -0.5, y: -0.62, rise: 0.78 };
const sunLight = [1.72, 1.62, 1.46];
const skyLight = [0.6, 0.63, 0.68];

export function shade(scene, { exposure = 0.62, smooth = false } = {}) {
  const { width, height, detail, columns, rows, level } = scene;
  const coarse = shrink(scene);
  const lit = castShadows(coarse, width, height);
  const open = findHollows(coarse, width, height);

  const picture = new Float32Array(width * height * 3);
  const covered = new Float32Array(width * height);
  const inverse = 1 / Math.hypot(sun.x, sun.y, sun.rise);
  const [lx, ly, lz] = [sun.x * inverse, sun.y * inverse, sun.rise * inverse];
  // Half way between the light and the eye, which looks straight down.
  const halfLength = 1 / Math.hypot(lx, ly, lz + 1);
  const [hx, hy, hz] = [lx * halfLength, ly * halfLength, (lz + 1) * halfLength];
  const countOf = (length, dots) => {
    const counts = new Uint8Array(length);
    for (let dot = 0; dot < dots; dot++) counts[Math.min(length - 1, Math.floor(dot / detail))]++;
    return counts;
  };
  // Where bright meets dark, the bright light of one point would drown the others of its dot.
  const develop = smooth ? (light) => faded(light * exposure) : (light) => light * exposure;
  const across = countOf(width, columns);
  const down = countOf(height, rows);

  for (let row = 0; row < rows; row++) {
    const above = Math.max(0, row - 1) * columns;
    const below = Math.min(rows - 1, row + 1) * columns;
    const coarseRow = Math.min(height - 1, Math.floor(row / detail)) * width;
    for (let column = 0; column < columns; column++) {
      const index = row * columns + column;
      if (level[index] <= 0) continue;
      const before = Math.max(0, column - 1);
      const after = Math.min(columns - 1, column + 1);
      const slopeX = limit(
        (level[row * columns + before] - level[row * columns + after]) * detail * 0.5,
      );
      const slopeY = limit((level[above + column] - level[below + column]) * detail * 0.5);
      const length = 1 / Math.sqrt(slopeX * slopeX + slopeY * slopeY + 1);
      const target = coarseRow + Math.min(width - 1, Math.floor(column / detail));
      const shadow = lit[target];
      const facing = (slopeX * lx + slopeY * ly + lz) * length;
      const direct = Math.max(0, facing * 0.88 + 0.12) * shadow;
      const ambient = open[target] * (0.75 + 0.25 * length);
      const gloss = scene.gloss[index];
      let shine = 0;
      if (gloss > 0) {
        const mirror = Math.max(0, (slopeX * hx + slopeY * hy + hz) * length);
        const second = mirror * mirror;
        const fourth = second * second;
        const eighth = fourth * fourth;
        const narrow = eighth * eighth * eighth;
        shine = gloss * (narrow * narrow * 1.1 + eighth * second * 0.07) * (0.25 + 0.75 * shadow);
      }
      const at = target * 3;
      const share = 1 / (across[target % width] * down[Math.floor(target / width)]);
      covered[target] += share;
      const red = scene.red[index] * (sunLight[0] * direct + skyLight[0] * ambient) + shine;
      const green =
        scene.green[index] * (sunLight[1] * direct + skyLight[1] * ambient) + shine * 0.97;
      const blue = scene.blue[index] * (sunLight[2] * direct + skyLight[2] * ambient) + shine * 0.9;
      picture[at] += develop(red) * share;
      picture[at + 1] += develop(green) * share;
      picture[at + 2] += develop(blue) * share;
    }
  }
  const isBare = covered.some((share) => share < 0.5);
  const softness = Math.ceil(width / (smooth ? 45 : 90));
  const shadows = isBare ? blur(lit, width, height, softness) : lit;
  if (isBare && smooth) fadeAtEdges(shadows, width, height, softness * 2);
  return toBytes(picture, covered, shadows, smooth ? (light) => light : faded);
}

/** A shadow that the picture's edge would cut off ends softly there. */
function fadeAtEdges(lit, width, height, reach) {
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++) {
      const far = Math.min(x, y, width - 1 - x, height - 1 - y) / reach;
      if (far < 1) lit[y * width + x] = 1 - (1 - lit[y * width + x]) * far;
    }
}

/** Bright light fades into white instead of being cut off. */
const faded = (light) => (light < 0.6 ? light : 0.6 + 0.4 * (1 - Math.exp((0.6 - light) / 0.4)));

const limit = (slope) => Math.min(2.2, Math.max(-2.2, slope));

/** The heights at the picture's own size: shadows need no more. */
function shrink({ width, height, detail, columns, level }) {
  const coarse = new Float32Array(width * height);
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++)
      coarse[y * width + x] =
        level[Math.floor((y + 0.5) * detail) * columns + Math.floor((x + 0.5) * detail)];
  return coarse;
}

function castShadows(level, width, height) {
  const lit = new Float32Array(width * height);
  const length = Math.hypot(sun.x, sun.y);
  const stepX = sun.x / length;
  const stepY = sun.y / length;
  const rise = sun.rise / length;
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const start = level[y * width + x];
      let deepest = 0;
      for (let distance = 1.5; distance < 60; distance *= 1.28) {
        const column = Math.round(x + stepX * distance);
        const row = Math.round(y + stepY * distance);
        if (column < 0 || row < 0 || column >= width || row >= height) break;
        const over = level[row * width + column] - start - rise * distance;
        // The farther the thing that throws the shadow, the softer its edge.
        const depth = 0.5 + over / (1.5 + distance * 0.3);
        if (depth > deepest) deepest = depth;
      }
      lit[y * width + x] = 1 - Math.min(1, deepest) * 0.9;
    }
  }
  return blur(lit, width, height, 1);
}

/** How much of the sky a point sees: hollows and the feet of things are darker. */
function findHollows(level, width, height) {
  const near = blur(level, width, height, 4);
  const far = blur(level, width, height, 16);
  const open = new Float32Array(level.length);
  for (let index = 0; index < level.length; index++) {
    const nearDepth = Math.max(0, near[index] - level[index]);
    const farDepth = Math.max(0, far[index] - level[index]);
    open[index] = 1 / (1 + nearDepth * 0.16 + farDepth * 0.05);
  }
  return open;
}

/** Three passes of a running mean come close to a soft blur, at a cost that doesn't grow. */
function blur(source, width, height, radius) {
  let current = source;
  for (let pass = 0; pass < 2; pass++) {
    current = runningMean(current, width, height, radius, 1, width);
    current = runningMean(current, height, width, radius, width, 1);
  }
  return current;
}

function runningMean(source, length, lines, radius, step, lineStep) {
  const result = new Float32Array(source.length);
  const share = 1 / (2 * radius + 1);
  for (let line = 0; line < lines; line++) {
    const start = line * lineStep;
    const last = start + (length - 1) * step;
    let sum = source[start] * radius;
    for (let at = 0; at < radius; at++) sum += source[Math.min(last, start + at * step)];
    for (let at = 0; at < length; at++) {
      const index = start + at * step;
      sum += source[Math.min(last, index + radius * step)];
      result[index] = sum * share;
      sum -= source[at < radius ? start : index - radius * step];
    }
  }
  return result;
}

const steps = Uint8Array.from(
  { length: 4097 },
  (_, step) => 255 * (step / 4096) ** (1 / 2.2) + 0.5,
);

function toBytes(picture, covered, lit, tone) {
  const bytes = Buffer.alloc(covered.length * 4, 255);
  for (let index = 0; index < covered.length; index++) {
    const cover = covered[index];
    // A bare point shows nothing but the shadow that falls on it.
    const alpha = cover >= 0.999 ? 1 : cover + (1 - cover) * (1 - lit[index]) * 0.38;
    const at = index * 4;
    bytes[at + 3] = Math.round(alpha * 255);
    for (let channel = 0; channel < 3; channel++) {
      const toned = alpha ? tone(picture[index * 3 + channel] / alpha) : 0;
      bytes[at + channel] = steps[Math.min(4096, (toned * 4096 + 0.5) | 0)];
    }
  }
  return bytes;
}
