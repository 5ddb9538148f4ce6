/** Returns an animation's value after `time` of its `duration`. */
type EasingCurve = (time: number, start: number, change: number, duration: number) => number;

export const easeInOutQuad: EasingCurve = (time, start, change, duration) => {
  const progress = time / (duration / 2);
  if (progress < 1) return (change / 2) * progress ** 2 + start;
  const rest = progress - 1;
  return (-change / 2) * (rest * (rest - 2) - 1) + start;
};

export const easeInCubic: EasingCurve = (time, start, change, duration) =>
  start + change * (time / duration) ** 3;

export const inOutQuintic: EasingCurve = (time, start, change, duration) => {
  const progress = time / duration;
  return start + change * (6 * progress ** 5 - 15 * progress ** 4 + 10 * progress ** 3);
};
