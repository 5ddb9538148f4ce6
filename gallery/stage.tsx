import { LinearGradient } from "expo-linear-gradient";
import { type ReactNode, useEffect, useState } from "react";
import { SafeAreaFrameContext, SafeAreaInsetsContext } from "react-native-safe-area-context";
import { Root } from "vornix/core/root";
import { StoreProvider } from "vornix/core/use-store";
import { fontFilesOf, siteFontFiles } from "vornix/theme/fonts";
import { ThemeRegistry } from "vornix/theme/theme-registry";
import { Box } from "vornix/ui/elements/box";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import type { GradientView } from "vornix/ui/style/gradient-fill";
import { ThemeProvider } from "vornix/ui/style/theme-provider";
import { createAppUtil } from "../platform/app-util";
import { createMemoryDevice } from "../platform/device/memory-device";

const query = new URLSearchParams(location.search);
const os = query.get("os") === "android" ? "android" : "ios";

/** The brand to show, from `&brand=QN` in the address. */
export const brand = (query.get("brand") ?? "PQ").toUpperCase();
const name = `theme${brand.replace("A38", "38")}` as "themePQ";
const theme = ThemeRegistry[name] ?? ThemeRegistry.themePQ;

/** The safe area. With `&notch` in the address, it is that of a recent iPhone. */
const insets = query.has("notch")
  ? { top: 59, right: 0, bottom: 34, left: 0 }
  : { top: 0, right: 0, bottom: 0, left: 0 };

const fontFolder = new URL("../node_modules/@expo-google-fonts", import.meta.url);

async function loadFont([name, file]: [string, string]) {
  document.fonts.add(await new FontFace(name, `url(${fontFolder}/${file})`).load());
  return name;
}
const files = siteFontFiles[brand] ?? fontFilesOf(brand);
const loading = Promise.all(Object.entries(files).map(loadFont));

const Gradient: GradientView = (props) => <LinearGradient {...props} />;

function createStore() {
  const store = new Root(createAppUtil(createMemoryDevice({ os })));
  store.styleCode = brand;
  store.onAppLayout({ width: window.innerWidth, height: window.innerHeight });
  return store;
}

interface StageProps {
  children: ReactNode;
  /** Called with the root store before the first render. */
  prepare?: (store: Root) => void;
  /** Makes the stage as tall as the window, for dialogs and whole screens. */
  isScreen?: boolean;
}

/**
 * Provides what a piece of the gallery needs from the app: a brand's theme and fonts, a root store,
 * the host of dialogs and sheets, and the safe area.
 */
export function Stage({ children, prepare, isScreen = false }: StageProps) {
  const [fontFaces, setFontFaces] = useState<ReadonlySet<string>>();
  const [store] = useState(() => {
    const created = createStore();
    prepare?.(created);
    return created;
  });
  useEffect(() => {
    loading.then((names) => setFontFaces(new Set(names)));
  }, []);
  if (!fontFaces) return null;

  const frame = { x: 0, y: 0, width: window.innerWidth, height: window.innerHeight };
  return (
    <StoreProvider store={store}>
      <SafeAreaFrameContext value={frame}>
        <SafeAreaInsetsContext value={insets}>
          <ThemeProvider fontFaces={fontFaces} gradientView={Gradient} platform={os} theme={theme}>
            <Box bg="role.page" height={isScreen ? `${frame.height}px` : undefined}>
              <OverlayHost>
                {isScreen ? (
                  <Box flex={1}>{children}</Box>
                ) : (
                  <Box p={4} space={4}>
                    {children}
                  </Box>
                )}
              </OverlayHost>
            </Box>
          </ThemeProvider>
        </SafeAreaInsetsContext>
      </SafeAreaFrameContext>
    </StoreProvider>
  );
}
