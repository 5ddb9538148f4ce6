import { family } from "../font-weights";

export const fontConfig = {
  VEZuradod: family(
    ["pq_brotherlight", [100, 200]],
    ["pq_brotherregular", [300]],
    ["pq_brothermedium", [400]],
    ["pq_brotherextrabold", [500, 600, 700, 800, 900]],
  ),
};

export const fonts = {
  heading: "VEZuradod",
  body: "VEZuradod",
  headingSecondary: "VEZuradod",
  youMightLikeText: "pq_brotherextrabold",
};
