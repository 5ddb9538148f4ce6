/** The look and the pictures of the brand that a phone build is made for. */
export { commonImages, conceptCode, images, look } from "vornix/assets/packed-brand";
