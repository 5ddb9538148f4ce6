/** Fills the array with random bytes that aren't secure, because the engine has no secure ones. */
export function randomBytes(array: Uint8Array) {
  for (let index = 0; index < array.length; index += 1) array[index] = Math.random() * 256;
  return array;
}
