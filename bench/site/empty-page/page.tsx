/*
 * Draws one button that opens a dialog, which is what the measurement waits for: a button with the
 * text "ADD" inside `main`, and a dialog as the answer to its press.
 */
import { useState } from "react";
import { AppRegistry } from "react-native";
import { Button } from "vornix/ui/elements/button";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalContent } from "vornix/ui/overlay/modal-parts";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import { ThemeProvider } from "vornix/ui/style/theme-provider";

/** A minimal page with React and the kit, to compare with the site's menu. */
function Page() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <ThemeProvider platform="web" theme={{ colors: {} }}>
      <OverlayHost>
        <main>
          <Button onPress={() => setIsOpen(true)}>ADD</Button>
        </main>
        <Modal isOpen={isOpen}>
          <ModalContent />
        </Modal>
      </OverlayHost>
    </ThemeProvider>
  );
}

// Registered first, because `runApplication` looks the component up by this name.
AppRegistry.registerComponent("Empty", () => Page);
AppRegistry.runApplication("Empty", { rootTag: document.getElementById("root") });
