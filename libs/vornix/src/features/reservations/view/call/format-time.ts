const twoDigits = (number: number) => String(number).padStart(2, "0");

/** "01:02:05" for 3725 seconds. */
export const formatTime = (seconds: number) =>
  [Math.floor(seconds / 3600), Math.floor((seconds % 3600) / 60), seconds % 60]
    .map(twoDigits)
    .join(":");
