/** @param {number[]} times */
export const median = (times) => [...times].sort((a, b) => a - b)[Math.floor(times.length / 2)];
