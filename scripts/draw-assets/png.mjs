/*
 * Turns raw pixels, four bytes each in the order red, green, blue, alpha, into complete PNG files
 * held in memory. The full encoder stores each row as differences from the row above. The palette
 * encoder first gathers the colours into cells, cuts these into boxes, takes each box's mean as a
 * palette colour, and then maps the pixels to palette numbers while spreading the error. Both hand
 * their packed rows to one function that frames the chunks.
 */
import { deflateSync } from "node:zlib";

/** Writes all colours as they are, for soft shadows on nothing: a palette would cut them into bands. */
export function encodeFullPng(bytes, width, height) {
  // A row takes one byte more than its pixels, since PNG wants a filter number in front of each.
  const long = width * 4;
  const rows = Buffer.alloc((long + 1) * height);
  for (let row = 0; row < height; row++) {
    const start = row * (long + 1);
    // Each byte counts from the one above it, which packs better.
    rows[start] = 2;
    for (let at = 0; at < long; at++) {
      const index = row * long + at;
      // A buffer keeps the result modulo 256, and the decoder's addition undoes that: 10 below 250
      // is stored as 16, and 250 + 16 gives 10 again. The first row has nothing above it and
      // counts from 0.
      rows[start + 1 + at] = bytes[index] - (row ? bytes[index - long] : 0);
    }
  }
  return file(width, height, 6, [], deflateSync(rows, { level: 9 }));
}

/**
 * Writes PNG files of up to 256 colours, a quarter of the size of full ones. The palette is cut
 * from the picture's own colours, and what it lacks is spread over neighbouring points.
 */
export function encodePng(bytes, width, height, { colors = 256, dither = 0.75 } = {}) {
  const palette = makePalette(bytes, colors);
  const points = mapToPalette(bytes, width, height, palette, dither);
  // The buffer starts as zeros, so the byte before each row already reads as filter 0, none.
  const rows = Buffer.alloc((width + 1) * height);
  for (let row = 0; row < height; row++)
    rows.set(points.subarray(row * width, (row + 1) * width), row * (width + 1) + 1);

  const alphas = palette.map((color) => Math.round(color[3]));
  const isOpaque = alphas.every((alpha) => alpha === 255);
  const colorList = Buffer.from(palette.flatMap((color) => color.slice(0, 3).map(Math.round)));
  // The alphas follow the palette's order, one per colour. PNG wants tRNS after PLTE and before
  // the pixels; an opaque picture goes without it.
  const lists = [
    chunk("PLTE", colorList),
    ...(isOpaque ? [] : [chunk("tRNS", Buffer.from(alphas))]),
  ];
  return file(width, height, 3, lists, deflateSync(rows, { level: 6 }));
}

function file(width, height, colorType, lists, data) {
  // Eight bits per sample, then the colour type: 3 for palette numbers, 6 for full colour with
  // alpha. The three zeros are deflate, standard filtering and no interlacing.
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, colorType, 0, 0, 0], 8);
  return Buffer.concat([
    Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]),
    chunk("IHDR", header),
    ...lists,
    chunk("IDAT", data),
    chunk("IEND", Buffer.alloc(0)),
  ]);
}

/**
 * The CRC-32 remainder of each byte value, worked out once so that `crc32` takes a byte per step
 * and not a bit.
 */
const remainders = Uint32Array.from({ length: 256 }, (_, byte) => {
  let rest = byte;
  for (let bit = 0; bit < 8; bit++) rest = rest & 1 ? 0xedb88320 ^ (rest >>> 1) : rest >>> 1;
  return rest;
});

function crc32(data) {
  let crc = 0xffffffff;
  for (const byte of data) crc = remainders[(crc ^ byte) & 255] ^ (crc >>> 8);
  // The result may be negative as a signed number, so `chunk` applies `>>> 0` before writing it.
  return ~crc;
}

/**
 * The length counts the data alone, while the checksum covers name and data. An empty IEND is
 * therefore 12 bytes with a length of 0.
 */
function chunk(name, data) {
  const body = Buffer.concat([Buffer.from(name), data]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(data.length, 0);
  frame.writeUInt32BE(crc32(body) >>> 0, 4);
  return Buffer.concat([frame.subarray(0, 4), body, frame.subarray(4)]);
}

const bits = 5;
/**
 * Packs the top five bits of each channel into a 20-bit number with alpha highest, so colours that
 * differ only in their low three bits may share a cell.
 */
const cellOf = (red, green, blue, alpha) =>
  ((alpha >> 3) << (3 * bits)) |
  ((red >> (8 - bits)) << (2 * bits)) |
  ((green >> (8 - bits)) << bits) |
  (blue >> (8 - bits));

/** Cuts the space of colours in two where it is fullest and widest, again and again. */
function makePalette(bytes, count) {
  // One past the largest cell number. Fully clear points get this cell to themselves, apart from
  // faint ones with alpha 1 to 7.
  const clear = 1 << (3 * bits + 5);
  const places = new Int32Array(clear + 1).fill(-1);
  const sums = [];
  for (let at = 0; at < bytes.length; at += 4) {
    const alpha = bytes[at + 3];
    const cell = alpha === 0 ? clear : cellOf(bytes[at], bytes[at + 1], bytes[at + 2], alpha);
    if (places[cell] < 0) places[cell] = sums.push([0, 0, 0, 0, 0]) - 1;
    const sum = sums[places[cell]];
    sum[0] += bytes[at];
    sum[1] += bytes[at + 1];
    sum[2] += bytes[at + 2];
    sum[3] += alpha;
    sum[4]++;
  }
  const cells = sums.map((sum) => [...sum.slice(0, 4).map((value) => value / sum[4]), sum[4]]);
  const isClear = (cell) => cell[3] === 0;
  // Clear and visible cells start in separate boxes, so no mean mixes the two. Empty lists are
  // dropped, as `measure` would divide by zero.
  const boxes = [cells.filter(isClear), cells.filter((cell) => !isClear(cell))]
    .filter((box) => box.length)
    .map(measure);
  while (boxes.length < count) {
    let widest = 0;
    for (let index = 1; index < boxes.length; index++)
      if (boxes[index].spread > boxes[widest].spread) widest = index;
    if (boxes[widest].cells.length < 2) break;
    const { cells: full, channel, middle } = boxes[widest];
    const low = full.filter((cell) => cell[channel] <= middle);
    const high = full.filter((cell) => cell[channel] > middle);
    // When the cut leaves one side empty, a spread of 0 takes the box out of the running; without
    // it the loop would choose the same box for ever.
    if (!low.length || !high.length) {
      boxes[widest].spread = 0;
      if (boxes.every((box) => box.spread === 0)) break;
      continue;
    }
    boxes.splice(widest, 1, measure(low), measure(high));
  }
  return boxes.map((box) => box.mean);
}

/**
 * Weighs each cell by its number of points. Three points of red 0 and one of red 100 have a mean
 * of 25, so the next cut parts the 0 from the 100.
 */
function measure(cells) {
  const total = cells.reduce((sum, cell) => sum + cell[4], 0);
  const mean = [0, 1, 2, 3].map(
    (channel) => cells.reduce((sum, cell) => sum + cell[channel] * cell[4], 0) / total,
  );
  const spreads = mean.map((middle, channel) =>
    cells.reduce((sum, cell) => sum + (cell[channel] - middle) ** 2 * cell[4], 0),
  );
  const channel = spreads.indexOf(Math.max(...spreads));
  // A picture's large, even areas must not take all colours from its small, bright things.
  return { cells, mean, channel, middle: mean[channel], spread: spreads[channel] / total ** 0.45 };
}

function mapToPalette(bytes, width, height, palette, dither) {
  const isOpaque = palette.every((color) => color[3] === 255);
  // Remembers the answer for each coarse colour, with -1 for not yet asked. The key has 6 bits per
  // colour, 18 in all, and 5 more for alpha if the palette needs it. The first colour to reach a
  // key decides for the others that share it.
  const nearest = new Int16Array(1 << (isOpaque ? 18 : 23)).fill(-1);
  // Found whenever the picture has a clear point, because `makePalette` keeps those in a box of
  // their own.
  const clear = palette.findIndex((color) => color[3] === 0);
  const find = (red, green, blue, alpha) => {
    if (alpha === 0) return clear;
    const tint = ((red >> 2) << 12) | ((green >> 2) << 6) | (blue >> 2);
    const key = isOpaque ? tint : ((alpha >> 3) << 18) | tint;
    if (nearest[key] >= 0) return nearest[key];
    let best = 0;
    let least = Number.POSITIVE_INFINITY;
    for (let index = 0; index < palette.length; index++) {
      const color = palette[index];
      const far =
        (color[0] - red) ** 2 * 0.8 +
        (color[1] - green) ** 2 * 1.3 +
        (color[2] - blue) ** 2 * 0.6 +
        (color[3] - alpha) ** 2 * 2;
      if (far < least) [least, best] = [far, index];
    }
    nearest[key] = best;
    return best;
  };
  const clamp = (value) => Math.min(255, Math.max(0, value));
  const points = new Uint8Array(width * height);
  // A spare slot at either end lets the first and last columns pass on their error without a
  // check.
  let current = new Float32Array((width + 2) * 3);
  let next = new Float32Array((width + 2) * 3);
  for (let row = 0; row < height; row++) {
    // After the swap this still holds errors of an earlier row.
    next.fill(0);
    for (let column = 0; column < width; column++) {
      const at = (row * width + column) * 4;
      const slot = (column + 1) * 3;
      const red = clamp(bytes[at] + current[slot]);
      const green = clamp(bytes[at + 1] + current[slot + 1]);
      const blue = clamp(bytes[at + 2] + current[slot + 2]);
      const index = find(red, green, blue, bytes[at + 3]);
      points[row * width + column] = index;
      const color = palette[index];
      for (let channel = 0; channel < 3; channel++) {
        // With dither 0.75 a miss of 16 becomes 12, of which 5.25 goes right, 2.25 below left,
        // 3.75 below and 0.75 below right. Alpha is not spread.
        const miss =
          ((channel === 0 ? red : channel === 1 ? green : blue) - color[channel]) * dither;
        current[slot + 3 + channel] += (miss * 7) / 16;
        next[slot - 3 + channel] += (miss * 3) / 16;
        next[slot + channel] += (miss * 5) / 16;
        next[slot + 3 + channel] += miss / 16;
      }
    }
    [current, next] = [next, current];
  }
  return points;
}
