import type { ColorToken } from "./color-tokens";

/** Tells the kit's style props which colours there are. */
declare module "vornix/ui/style/style-types" {
  interface ThemeTokens {
    color: ColorToken;
  }
}
