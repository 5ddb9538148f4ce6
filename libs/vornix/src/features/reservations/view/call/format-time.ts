const twoDigits = (number: number) => String(number).padStart(2, "0");

/** Formats 3725 seconds as "01:02:05". */
export const formatTime = (seconds: number) =>
  [Math.floor(seconds / 3600), Math.floor((seconds % 3600) / 60), seconds % 60]
    .map(twoDigits)
    .join(":");
