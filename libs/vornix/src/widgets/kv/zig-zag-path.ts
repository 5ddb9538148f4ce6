const toothWidth = 20.9375;
const halfTooth = 10.4688;
const toothDepth = 12.9466;

const rounded = (value: number) => Number(value.toFixed(4));

/** Returns the SVG path of a row of teeth that covers the width, and of the paper below it. */
export function zigZagPath(width: number): string {
  const count = Math.ceil(width / toothWidth) + 1;
  const teeth = Array.from({ length: count }, (_, index) => {
    const x = index * toothWidth;
    return `L${rounded(x + halfTooth)} ${toothDepth}L${rounded(x + toothWidth)} 0`;
  });
  return `M0.5 0${teeth.join("")}V848H0.5V0Z`;
}
