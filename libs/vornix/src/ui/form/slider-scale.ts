export interface SliderScale {
  minValue: number;
  maxValue: number;
  step: number;
}

/** Rounds a value to a step of the scale, and keeps it within the limits. */
export function snapToScale(value: number, { minValue, maxValue, step }: SliderScale): number {
  const snapped = minValue + Math.round((value - minValue) / step) * step;
  const inRange = Math.max(minValue, Math.min(snapped, maxValue));
  // Rounds off errors such as 0.30000000000000004.
  return Number(inRange.toFixed(10));
}

/** Returns the share of the track below a value, from 0 to 1. */
export function shareOfScale(value: number, { minValue, maxValue }: SliderScale): number {
  if (maxValue <= minValue) return 0;
  return Math.max(0, Math.min((value - minValue) / (maxValue - minValue), 1));
}

/** Returns the value after a key press, or null for a key that doesn't move the slider. */
export function valueAfterKey(key: string, value: number, scale: SliderScale): number | null {
  const { minValue, maxValue, step } = scale;
  const moves: Record<string, number> = {
    ArrowRight: value + step,
    ArrowUp: value + step,
    ArrowLeft: value - step,
    ArrowDown: value - step,
    PageUp: value + step * 10,
    PageDown: value - step * 10,
    Home: minValue,
    End: maxValue,
  };
  return key in moves ? snapToScale(moves[key], scale) : null;
}
