import { useToken } from "vornix/ui/style/use-token";

/**
 * A colour of the web pages' design tokens as the kit takes it. A token such as
 * "surface.background.DarkFill" is a part that each brand gives to one of its own shades; a plain
 * shade comes back as it is.
 */
export function useColorsDesignToken(color?: string): string | undefined {
  const [table, role] = [color?.replace(/\.[^.]*$/, ""), color?.replace(/^.*\./, "")];
  const shade = useToken(`colors.${table}`, role ?? "");
  return color?.startsWith("surface.") ? shade : color;
}
