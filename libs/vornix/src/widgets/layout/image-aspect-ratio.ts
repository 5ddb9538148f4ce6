/** As a box's vertical padding, this gives the box a fixed ratio of height to width. */
export const imageAspectratio = "61.8%";
