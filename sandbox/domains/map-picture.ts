import { createRandom } from "../frame/random";

/**
 * Draws a made-up town around a pin. `view` is the part of the URL with the pin, position and size.
 */
export function drawMap(view: string) {
  const [, width = "768", height = "300"] = /(\d+)x(\d+)(?:@2x)?$/.exec(view) ?? [];
  const color = /\+([0-9a-f]{6})/i.exec(view)?.[1] ?? "4b0443";
  const [, longitude = "0", latitude = "0"] = /\((-?[\d.]+),(-?[\d.]+)\)/.exec(view) ?? [];
  const seed = Math.round(Math.abs(Number(longitude) * 7919 + Number(latitude) * 104729) * 1000);
  const random = createRandom(seed % 2 ** 32);
  const [w, h] = [Number(width), Number(height)];
  const [x, y] = [w / 2, h / 2];

  const tilt = (random() - 0.5) * 30;
  const lines = (count: number, span: number, line: (at: number) => string) =>
    Array.from({ length: count }, (_, index) =>
      line((index / count - 0.5) * span + (random() - 0.5) * (span / count / 2)),
    ).join("");
  const reach = w + h;
  const across = lines(16, reach, (at) => `M${-reach} ${at}H${reach}`);
  const down = lines(20, reach, (at) => `M${at} ${-reach}V${reach}`);
  const park = { x: (random() - 0.5) * w * 0.7, y: (random() - 0.5) * h * 0.7 };
  const bend = (random() - 0.5) * h;

  return `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}" viewBox="0 0 ${w} ${h}">
<rect width="${w}" height="${h}" fill="#f1ede4"/>
<g transform="translate(${x} ${y}) rotate(${tilt})" fill="none">
<rect x="${park.x}" y="${park.y}" width="${w * 0.18}" height="${h * 0.34}" rx="6" fill="#cfe3c0"/>
<path d="${across}${down}" stroke="#fff" stroke-width="5"/>
<path d="M${-reach} ${h * 0.42}C${-w / 4} ${bend} ${w / 4} ${-bend} ${reach} ${h * 0.3}" stroke="#b5d5e8" stroke-width="22"/>
<path d="M${-reach} ${-h * 0.12}L${reach} ${h * 0.06}" stroke="#f7d38b" stroke-width="11"/>
</g>
<g transform="translate(${x} ${y})">
<ellipse cy="1" rx="9" ry="3.5" fill="#0003"/>
<path d="M0 0C-4-12-15-17-15-29a15 15 0 1 1 30 0C15-17 4-12 0 0Z" fill="#${color}" stroke="#fff" stroke-width="2"/>
<circle cy="-29" r="5.5" fill="#fff"/>
</g>
</svg>`;
}
