/** The first match counts: iPhones have "Mac OS X" in their user agent, too. */
const systems = [
  ["iOS", /iPhone|iPad|iPod/],
  ["Android", /Android/],
  ["MacOS", /Mac OS X/],
  ["Windows", /Windows/],
] as const;

export function describeSystem() {
  const { userAgent } = navigator;
  const os = systems.find(([, sign]) => sign.test(userAgent))?.[0] ?? "Linux";
  return { os, isMobile: os === "iOS" || os === "Android", name: os, description: userAgent };
}
