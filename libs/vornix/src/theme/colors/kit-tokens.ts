import type { ColorToken } from "./color-tokens";

/** Adds all colour names to the type of the UI kit's colour props. */
declare module "vornix/ui/style/style-types" {
  interface ThemeTokens {
    color: ColorToken;
  }
}
