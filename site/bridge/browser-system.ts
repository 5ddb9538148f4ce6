/** The first that fits: an iPhone's browser names the Mac's system, too. */
const systems = [
  ["iOS", /iPhone|iPad|iPod/],
  ["Android", /Android/],
  ["MacOS", /Mac OS X/],
  ["Windows", /Windows/],
] as const;

/** On what the guest's browser runs: links to a phone's own apps differ by it. */
export function describeSystem() {
  const { userAgent } = navigator;
  const os = systems.find(([, sign]) => sign.test(userAgent))?.[0] ?? "Linux";
  return { os, isMobile: os === "iOS" || os === "Android", name: os, description: userAgent };
}
