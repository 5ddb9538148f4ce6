import { LinearGradient } from "expo-linear-gradient";
import { observer } from "mobx-react-lite";
import { type ReactNode, startTransition, use, useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { getEnvProps } from "vornix/foundation/environment";
import { inBackground } from "vornix/foundation/guards/in-background";
import { loadWebTheme } from "vornix/theme/palettes/web-theme";
import type { GradientView } from "vornix/ui/style/gradient-fill";
import { defaultKit, KitContext } from "vornix/ui/style/kit-context";
import { ThemeProvider } from "vornix/ui/style/theme-provider";
import type { Theme } from "vornix/ui/style/theme-types";

const Gradient: GradientView = (props) => <LinearGradient {...props} />;

interface Look {
  theme: Theme;
  fontFaces?: ReadonlySet<string>;
}

/** Used until the brand's theme has loaded. */
const plain: Look = { theme: { colors: {} } };

const declaredFontFaces = () =>
  new Set(Array.from(document.fonts ?? [], ({ family }) => family.replace(/["']/g, "")));

/** Provides the brand's theme, unless the page already provides one. */
export const BrandLook = ({ children }: { children: ReactNode }) =>
  use(KitContext) === defaultKit ? <OwnLook>{children}</OwnLook> : children;

const OwnLook = observer(function OwnLook({ children }: { children: ReactNode }) {
  const [{ fontFaces, theme }, setLook] = useState(plain);
  const conceptCode = (useStore().styleCode || getEnvProps().APP_CONCEPT_CODE || "").toUpperCase();
  useEffect(() => {
    let isWanted = true;
    async function load() {
      const theme = await loadWebTheme(conceptCode);
      if (isWanted) startTransition(() => setLook({ theme, fontFaces: declaredFontFaces() }));
    }
    inBackground(load());
    return () => {
      isWanted = false;
    };
  }, [conceptCode]);
  return (
    <ThemeProvider fontFaces={fontFaces} gradientView={Gradient} platform="web" theme={theme}>
      {children}
    </ThemeProvider>
  );
});
