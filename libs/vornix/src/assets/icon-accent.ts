/**
 * Phones draw some brands in another one's theme. The icons then take that theme's accent, and only
 * the logos keep their own. It has to be known before the first icon is drawn.
 */
let accentOfTheme: string | undefined;

export function setIconAccent(accent: string) {
  accentOfTheme = accent;
}

export const getIconAccent = () => accentOfTheme;
