/** Turns SVG shapes into paths of absolute commands, moves and scales them, and writes them short. */

const argumentCounts = { M: 2, L: 2, H: 1, V: 1, C: 6, S: 4, Q: 4, T: 2, A: 7, Z: 0 };

/** Reads a path into commands such as ["C", x1, y1, x2, y2, x, y]; all of them absolute. */
export function readPath(text) {
  const tokens = text.match(/[a-zA-Z]|[-+]?(?:\d+\.?\d*|\.\d+)(?:e[-+]?\d+)?/g) ?? [];
  const commands = [];
  let at = 0;
  let letter = "";
  let [x, y, startX, startY] = [0, 0, 0, 0];
  // The flags of an arc may be written without a space before the next number.
  const flag = () => {
    const token = tokens[at];
    if (token.length > 1) tokens[at] = token.slice(1);
    else at++;
    return Number(token[0]);
  };
  while (at < tokens.length) {
    if (/[a-zA-Z]/.test(tokens[at])) letter = tokens[at++];
    else if (letter === "M") letter = "L";
    else if (letter === "m") letter = "l";
    const kind = letter.toUpperCase();
    const moved = letter !== kind;
    const values = [];
    for (let index = 0; index < argumentCounts[kind]; index++) {
      if (kind === "A" && (index === 3 || index === 4)) values.push(flag());
      else values.push(Number(tokens[at++]));
    }
    if (kind === "Z") {
      commands.push(["Z"]);
      [x, y] = [startX, startY];
      continue;
    }
    if (kind === "H") values.push(moved ? 0 : y);
    if (kind === "V") values.unshift(moved ? 0 : x);
    if (moved) {
      const first = kind === "A" ? 5 : 0;
      for (let index = first; index < values.length; index++)
        values[index] += (index - first) % 2 ? y : x;
    }
    [x, y] = values.slice(-2);
    if (kind === "M") [startX, startY] = [x, y];
    commands.push([kind === "H" || kind === "V" ? "L" : kind, ...values]);
  }
  return commands;
}

/** Moves and scales a path; `turn` is in degrees, around the path's own origin. */
export function place(commands, { x = 0, y = 0, scale = 1, turn = 0, flip = false } = {}) {
  const angle = (turn * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle) * scale, Math.sin(angle) * scale];
  const side = flip ? -1 : 1;
  const move = (px, py) => [px * side * cos - py * sin + x, px * side * sin + py * cos + y];
  return commands.map(([kind, ...values]) => {
    if (kind === "A") {
      const [rx, ry, tilt, large, sweep, px, py] = values;
      const turned = flip ? 1 - sweep : sweep;
      return [
        kind,
        rx * scale,
        ry * scale,
        flip ? -tilt : tilt + turn,
        large,
        turned,
        ...move(px, py),
      ];
    }
    const moved = [];
    for (let index = 0; index < values.length; index += 2)
      moved.push(...move(values[index], values[index + 1]));
    return [kind, ...moved];
  });
}

const short = (value, steps) => {
  const rounded = Math.round(value * steps) / steps;
  return String(Object.is(rounded, -0) ? 0 : rounded).replace(/^(-?)0\./, "$1.");
};

/** `steps` is how finely the numbers are kept: 100 for two places. */
export function writePath(commands, steps = 100) {
  return commands
    .map(([kind, ...values]) => {
      let text = kind;
      for (const [index, value] of values.entries()) {
        const number = short(value, steps);
        text += index === 0 || number[0] === "-" ? number : ` ${number}`;
      }
      return text;
    })
    .join("");
}

/** The box around a path's points: close enough to tell what lies inside what. */
export function boxOf(commands) {
  const xs = [];
  const ys = [];
  for (const [kind, ...values] of commands) {
    const points = kind === "A" ? values.slice(5) : values;
    for (let index = 0; index < points.length; index += 2) {
      xs.push(points[index]);
      ys.push(points[index + 1]);
    }
  }
  return {
    left: Math.min(...xs),
    right: Math.max(...xs),
    top: Math.min(...ys),
    bottom: Math.max(...ys),
  };
}

const ellipse = (cx, cy, rx, ry) =>
  `M${cx - rx} ${cy}a${rx} ${ry} 0 1 0 ${rx * 2} 0a${rx} ${ry} 0 1 0 ${-rx * 2} 0Z`;

function rectangle({ x = 0, y = 0, width, height, rx, ry }) {
  const [left, top, w, h] = [x, y, width, height].map(Number);
  const r = Math.min(Number(rx ?? ry ?? 0), w / 2, h / 2);
  if (!r) return `M${left} ${top}h${w}v${h}h${-w}Z`;
  const corner = (dx, dy) => `a${r} ${r} 0 0 1 ${dx} ${dy}`;
  return (
    `M${left + r} ${top}h${w - 2 * r}${corner(r, r)}v${h - 2 * r}${corner(-r, r)}` +
    `h${2 * r - w}${corner(-r, -r)}v${2 * r - h}${corner(r, -r)}Z`
  );
}

/** The path of one SVG element, given as its tag and attributes. */
export function shapePath(tag, attributes) {
  const { cx, cy, r, rx, ry, x1, y1, x2, y2, points, d } = attributes;
  if (tag === "path") return readPath(d);
  if (tag === "circle") return readPath(ellipse(Number(cx), Number(cy), Number(r), Number(r)));
  if (tag === "ellipse") return readPath(ellipse(Number(cx), Number(cy), Number(rx), Number(ry)));
  if (tag === "rect") return readPath(rectangle(attributes));
  if (tag === "line") return readPath(`M${x1} ${y1}L${x2} ${y2}`);
  if (tag === "polyline") return readPath(`M${points}`);
  if (tag === "polygon") return readPath(`M${points}Z`);
  throw new Error(`No path for <${tag}>`);
}
