/** What `metro.config.js` writes: the files of the build's brand by the names of their faces. */
declare module "vornix/assets/generated/build-faces" {
  export const faces: Record<string, number>;
}
