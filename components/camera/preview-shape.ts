interface PreviewShape {
  ratio: string;
  /** The space above and below the preview, in points. */
  margin: number;
}

const readRatio = (ratio: string) => {
  const [long, short] = ratio.split(":").map(Number);
  return long / short;
};

/**
 * Chooses the ratio that fills the screen best without being cut off, or the first one if none
 * fits.
 */
export function fitPreview(ratios: string[], width: number, height: number): PreviewShape | null {
  const spare = (ratio: string) => height / width - readRatio(ratio);
  const [best = ratios[0]] = ratios
    .filter((ratio) => spare(ratio) >= 0)
    .sort((a, b) => spare(a) - spare(b));
  if (!best) return null;
  return { ratio: best, margin: Math.max(0, Math.floor((height - readRatio(best) * width) / 2)) };
}
