/**
 * A table seen from above, kept as one height and one colour for each point. Things are put on it
 * one after the other, each resting on what lies there already; `shade` then lights the whole.
 */
export class Scene {
  constructor(width, height, detail = 1.5) {
    this.width = width;
    this.height = height;
    this.detail = detail;
    this.columns = Math.round(width * detail);
    this.rows = Math.round(height * detail);
    const points = this.columns * this.rows;
    this.level = new Float32Array(points);
    this.red = new Float32Array(points);
    this.green = new Float32Array(points);
    this.blue = new Float32Array(points);
    this.gloss = new Float32Array(points);
    this.frame = { x: width / 2, y: height / 2, scale: 1, turn: 0, lift: 0 };
  }

  /**
   * Lets `draw` work in a frame of its own: its middle is 0, 0, and what it draws is moved, turned
   * scaled and lifted. So one recipe makes a picture of its own and a plate on a laid table.
   */
  within({ x, y, scale = 1, turn = 0, lift = 0 }, draw) {
    const outer = this.frame;
    this.frame = {
      ...this.#toTable(x, y),
      scale: outer.scale * scale,
      turn: outer.turn + turn,
      lift: outer.lift + lift * outer.scale,
    };
    draw();
    this.frame = outer;
  }

  #toTable(x, y) {
    const { frame } = this;
    const [cos, sin] = [Math.cos(frame.turn) * frame.scale, Math.sin(frame.turn) * frame.scale];
    return { x: frame.x + x * cos - y * sin, y: frame.y + x * sin + y * cos };
  }

  levelAt(x, y) {
    const at = this.#toTable(x, y);
    const column = Math.min(this.columns - 1, Math.max(0, Math.round(at.x * this.detail)));
    const row = Math.min(this.rows - 1, Math.max(0, Math.round(at.y * this.detail)));
    return (this.level[row * this.columns + column] - this.frame.lift) / this.frame.scale;
  }

  /** The height on which a thing of this size comes to rest: the mean of what lies under it. */
  restAt(x, y, reach) {
    const step = reach * 0.5;
    return (
      (2 * this.levelAt(x, y) +
        this.levelAt(x - step, y) +
        this.levelAt(x + step, y) +
        this.levelAt(x, y - step) +
        this.levelAt(x, y + step)) /
      6
    );
  }

  /**
   * Puts a thing on the table. `shape(u, v)` gives its height above the ground it rests on, or a
   * negative number outside it; `dye(ink, u, v, height)` colours it. Both count from its middle.
   * It lies within `reach` of it, or in a box of `reach` along and `side` across.
   */
  put({ x, y, turn = 0, reach, side, ground = this.restAt(x, y, reach) }, shape, dye) {
    const { columns, level, red, green, blue, gloss } = this;
    const { scale, lift } = this.frame;
    const { left, right, top, bottom, cos, sin, startU, startV } = this.#area({
      x,
      y,
      turn,
      reach,
      side,
    });
    for (let row = top; row <= bottom; row++) {
      for (let column = left; column <= right; column++) {
        const u = startU + (column - left) * cos + (row - top) * sin;
        const v = startV + (row - top) * cos - (column - left) * sin;
        const rise = shape(u, v);
        // Outside a shape some curves have no value at all.
        if (!(rise >= 0)) continue;
        const index = row * columns + column;
        const height = lift + (ground + rise) * scale;
        if (height < level[index]) continue;
        level[index] = height;
        ink.red = red[index];
        ink.green = green[index];
        ink.blue = blue[index];
        ink.gloss = gloss[index];
        dye(ink, u, v, rise);
        red[index] = ink.red;
        green[index] = ink.green;
        blue[index] = ink.blue;
        gloss[index] = ink.gloss;
      }
    }
  }

  /** Colours what lies on the table already, without changing its height: sauce, char, shine. */
  stain(at, dye) {
    const { columns, red, green, blue, gloss } = this;
    const { left, right, top, bottom, cos, sin, startU, startV } = this.#area(at);
    for (let row = top; row <= bottom; row++) {
      for (let column = left; column <= right; column++) {
        const index = row * columns + column;
        ink.red = red[index];
        ink.green = green[index];
        ink.blue = blue[index];
        ink.gloss = gloss[index];
        const u = startU + (column - left) * cos + (row - top) * sin;
        dye(ink, u, startV + (row - top) * cos - (column - left) * sin, 0);
        red[index] = ink.red;
        green[index] = ink.green;
        blue[index] = ink.blue;
        gloss[index] = ink.gloss;
      }
    }
  }

  /** The points that a thing may cover, and how its own measures run over them. */
  #area({ x, y, turn = 0, reach, side }) {
    const { detail, columns, rows, frame } = this;
    const middle = this.#toTable(x, y);
    const cos = Math.cos(turn + frame.turn);
    const sin = Math.sin(turn + frame.turn);
    const [along, across] = [Math.abs(cos) * frame.scale, Math.abs(sin) * frame.scale];
    const wide = side === undefined ? reach * frame.scale : along * reach + across * side;
    const high = side === undefined ? reach * frame.scale : across * reach + along * side;
    const left = Math.max(0, Math.floor((middle.x - wide) * detail));
    const right = Math.min(columns - 1, Math.ceil((middle.x + wide) * detail));
    const top = Math.max(0, Math.floor((middle.y - high) * detail));
    const bottom = Math.min(rows - 1, Math.ceil((middle.y + high) * detail));
    const dx = ((left + 0.5) / detail - middle.x) / frame.scale;
    const dy = ((top + 0.5) / detail - middle.y) / frame.scale;
    const step = 1 / (detail * frame.scale);
    return {
      left,
      right,
      top,
      bottom,
      cos: cos * step,
      sin: sin * step,
      startU: dx * cos + dy * sin,
      startV: dy * cos - dx * sin,
    };
  }
}

/** What a `dye` function writes to: the colour at one point, counted in light and not in steps. */
const ink = {
  red: 0,
  green: 0,
  blue: 0,
  gloss: 0,
  fill(color, gloss = 0.1) {
    this.red = color[0];
    this.green = color[1];
    this.blue = color[2];
    this.gloss = gloss;
  },
  mix(color, share) {
    if (share <= 0) return;
    const part = Math.min(share, 1);
    this.red += (color[0] - this.red) * part;
    this.green += (color[1] - this.green) * part;
    this.blue += (color[2] - this.blue) * part;
  },
  times(factor) {
    this.red *= factor;
    this.green *= factor;
    this.blue *= factor;
  },
};

const colors = new Map();

/** A colour such as "#A2402A" as amounts of light. */
export function light(hex) {
  let color = colors.get(hex);
  if (!color) {
    color = [1, 3, 5].map((at) => (Number.parseInt(hex.slice(at, at + 2), 16) / 255) ** 2.2);
    colors.set(hex, color);
  }
  return color;
}
