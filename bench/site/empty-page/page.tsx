import { AppRegistry } from "react-native";
import { Button } from "vornix/ui/elements/button";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import { ThemeProvider } from "vornix/ui/style/theme-provider";

/** The least that a page with React and the kit can be: what the site's are measured against. */
const Page = () => (
  <ThemeProvider platform="web" theme={{ colors: {} }}>
    <OverlayHost>
      <main>
        <Button>Use</Button>
      </main>
    </OverlayHost>
  </ThemeProvider>
);

AppRegistry.registerComponent("Empty", () => Page);
AppRegistry.runApplication("Empty", { rootTag: document.getElementById("root") });
