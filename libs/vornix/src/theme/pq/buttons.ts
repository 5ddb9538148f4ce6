import type { OwnComponents } from "../layer-components";

export const buttons = {
  Button: {
    variants: { menuButton: { pb: 1, pt: 2, _text: { fontWeight: 300 }, _web: { pt: "7px" } } },
  },
} satisfies OwnComponents;
