import type { OwnComponents } from "../merge-brand";

export const buttons = {
  Button: {
    variants: { menuButton: { pb: 1, pt: 2, _text: { fontWeight: 300 }, _web: { pt: "7px" } } },
  },
} satisfies OwnComponents;
