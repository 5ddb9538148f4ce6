/* Functions in place of `?:`, `&&` and `||`. Only the group's own pages use them. */

type Falsy = undefined | null | false | 0 | 0n | "";

/** Both values are computed before the call. */
export const isTrue = <T, F = T>(condition: unknown, whenTrue: T, whenFalse: F): T | F =>
  condition ? whenTrue : whenFalse;

export const isLogicalAnd = <A, B>(a: A, b: B): Extract<A, Falsy> | B =>
  (a && b) as Extract<A, Falsy> | B;

export const isLogicalOR = <A, B>(a: A, b: B): Exclude<A, Falsy> | B =>
  (a || b) as Exclude<A, Falsy> | B;
