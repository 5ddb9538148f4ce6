type Member = [key: string, value: unknown];

/** Returns JSON with sorted members. */
export function sortedStringify(
  value: unknown,
  comparator: (a: Member, b: Member) => number = compareKeys,
  indent = 2,
): string {
  if (!value) return "";
  const members = collectMembers(value, []).sort(comparator);
  const keys = [...new Set(members.map(([key]) => key))];
  // The key list orders and filters the members of records at every depth.
  return JSON.stringify(value, keys, indent) ?? "";
}

/** Collects the members at every depth. Skips null ones. */
function collectMembers(value: unknown, members: Member[]): Member[] {
  if (typeof value !== "object" || value === null) return members;
  for (const [key, member] of Object.entries(value)) {
    if (member === null || member === undefined || typeof member === "function") continue;
    members.push([key, member]);
    collectMembers(member, members);
  }
  return members;
}

/** Compares keys as if each ended in a comma. */
function compareKeys([a]: Member, [b]: Member): number {
  const [left, right] = [`${a},`, `${b},`];
  if (left === right) return 0;
  return left < right ? -1 : 1;
}
