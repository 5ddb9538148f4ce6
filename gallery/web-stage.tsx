import { type ReactNode, useEffect, useState } from "react";
import type { Root } from "vornix/core/root";
import { PlatformType } from "vornix/foundation/platform-type";
import { loadWebTheme } from "vornix/theme/palettes/web-theme";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import { ThemeProvider } from "vornix/ui/style/theme-provider";
import type { Theme } from "vornix/ui/style/theme-types";
import { brand, Stage } from "./stage";

interface WebStageProps {
  children: ReactNode;
  prepare?: (store: Root) => void;
}

/** A stage with the web site's theme, for components of the site. */
export function WebStage({ children, prepare }: WebStageProps) {
  const [theme, setTheme] = useState<Theme>();
  useEffect(() => void loadWebTheme(brand).then(setTheme), []);
  return (
    <Stage
      prepare={(store) => {
        store.platformUtil.PLATFORM_TYPE = PlatformType.WEB;
        prepare?.(store);
      }}
    >
      {theme && (
        <ThemeProvider platform="web" theme={theme}>
          <OverlayHost>{children}</OverlayHost>
        </ThemeProvider>
      )}
    </Stage>
  );
}
