/**
 * The icons' accent colour if a brand uses another brand's theme on phones. Logos keep their own
 * colour. Set it before the first icon renders.
 */
let accentOfTheme: string | undefined;

export function setIconAccent(accent: string) {
  accentOfTheme = accent;
}

export const getIconAccent = () => accentOfTheme;
