/** Above an image box without a height of its own, this keeps the box in proportion to its width. */
export const imageAspectratio = "61.8%";
