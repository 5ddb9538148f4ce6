/** The look and the pictures packed into a phone build: those of its own brand. */
export { commonImages, conceptCode, images, look } from "vornix/assets/packed-brand";
