import { useToken } from "vornix/ui/style/use-token";

/**
 * Resolves a colour token of the web pages, such as "surface.background.DarkFill", to the shade
 * that the brand uses for it. Returns other colours unchanged.
 */
export function useColorsDesignToken(color?: string): string | undefined {
  const [table, role] = [color?.replace(/\.[^.]*$/, ""), color?.replace(/^.*\./, "")];
  const shade = useToken(`colors.${table}`, role ?? "");
  return color?.startsWith("surface.") ? shade : color;
}
