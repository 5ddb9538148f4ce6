import type { ColorToken } from "./color-tokens";

/** Adds the colour names to the type of the UI kit's colour props. */
declare module "vornix/ui/style/style-types" {
  interface ThemeTokens {
    color: ColorToken;
  }
}
