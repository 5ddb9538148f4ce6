import { base } from "./base";
import type { brandColors } from "./colors/brand-colors";
import type { FamilyFaces } from "./font-weights";

type BrandSections = {
  colors: ReturnType<typeof brandColors>;
  fonts: Record<string, string>;
  fontConfig: Record<string, FamilyFaces>;
};

/** Lays a brand's sections over what all themes share. */
export function createTheme(brand: BrandSections) {
  return {
    ...base,
    ...brand,
    components: {},
    config: { initialColorMode: "light" },
  };
}
