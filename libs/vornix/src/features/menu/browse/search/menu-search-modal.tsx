import { observer } from "mobx-react-lite";
import { useEffect, useRef } from "react";
import { Animated } from "react-native";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Box } from "vornix/ui/elements/box";
import { KeyboardAvoidingView } from "vornix/ui/elements/keyboard-avoiding-view";
import { Overlay } from "vornix/ui/overlay/overlay";
import { useOverlay } from "vornix/ui/overlay/overlay-context";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import type { MenuSearchProps } from "./menu-search";
import { SearchBody } from "./search-body";
import { SearchHeader } from "./search-header";
import { useSearchWords } from "./use-search-words";

/** The menu's full-screen search. */
export const MenuSearchModal = observer(function MenuSearchModal(props: MenuSearchProps) {
  const menuList = useMenuList();
  const { searchModel } = menuList;
  const { showSearchModal: isOpen } = searchModel;
  const isPhoneApp = useIsPhoneApp();
  const hasRequested = useRef(false);
  useEffect(() => {
    if (!isOpen || hasRequested.current) return;
    hasRequested.current = true;
    inBackground(menuList._getRecommendationsFromApi());
  }, [isOpen, menuList]);
  const words = useSearchWords();

  const close = () => {
    searchModel.showSearchModal = false;
    if (!isPhoneApp) words.clear();
  };
  return (
    <Overlay hidesKeyboard={false} isOpen={isOpen} onBack={close}>
      <Page>
        <SearchHeader onClose={close} words={words} />
        <SearchBody {...props} onClose={close} suggest={words.suggest} />
      </Page>
    </Overlay>
  );
});

function Page({ children }: { children: React.ReactNode }) {
  const { progress } = useOverlay();
  return (
    <Animated.View style={{ flex: 1, opacity: progress }}>
      <Box accessibilityLabel="Menu search" aria-modal bg="role.page" flex={1} role="dialog">
        <KeyboardAvoidingView behavior="padding" flex={1}>
          {children}
        </KeyboardAvoidingView>
      </Box>
    </Animated.View>
  );
}
