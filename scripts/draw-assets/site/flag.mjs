const [width, height] = [38, 20];
const stripe = height / 13;
const canton = { width: 15.2, height: stripe * 7 };

const band = (index) => `M0 ${(index + 0.5) * stripe}h${width}`;

/** Nine rows of six and five stars by turns; at this size a star is a dot. */
const stars = Array.from({ length: 9 }, (_, row) =>
  Array.from({ length: row % 2 ? 5 : 6 }, (_, column) => {
    const x = ((column * 2 + (row % 2) + 1) * canton.width) / 12;
    return `M${x.toFixed(2)} ${(((row + 1) * canton.height) / 10).toFixed(2)}h0`;
  }).join(""),
).join("");

/** Before phone numbers of the United States. */
export const flagOfTheStates = () =>
  `<path d="M0 0h${width}v${height}H0z" fill="#fff"/>` +
  `<path d="${[0, 2, 4, 6, 8, 10, 12].map(band).join("")}" stroke="#b22234" stroke-width="${stripe}"/>` +
  `<path d="M0 0h${canton.width}v${canton.height}H0z" fill="#3c3b6e"/>` +
  `<path d="${stars}" stroke="#fff" stroke-linecap="round" stroke-width="0.8"/>`;
