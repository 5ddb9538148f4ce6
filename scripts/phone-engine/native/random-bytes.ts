/** Fills the array. The engine has no secure random bytes; a try without a phone needs none. */
export function randomBytes(array: Uint8Array) {
  for (let index = 0; index < array.length; index += 1) array[index] = Math.random() * 256;
  return array;
}
