import { useToken } from "vornix/ui/style/use-token";

/**
 * Resolves the brand's web colours, such as "surface.background.DarkFill". Returns other colours
 * unchanged.
 */
export function useColorsDesignToken(color?: string): string | undefined {
  const [table, role] = [color?.replace(/\.[^.]*$/, ""), color?.replace(/^.*\./, "")];
  const shade = useToken(`colors.${table}`, role ?? "");
  return color?.startsWith("surface.") ? shade : color;
}
