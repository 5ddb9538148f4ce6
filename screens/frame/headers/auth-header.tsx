import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import type { Navigator } from "../../../navigation/open-route";
import { HeaderTitle } from "./header-title";

interface AuthHeaderProps {
  navigation: Navigator;
  /** Without it, the header has no back button. */
  onBack?: () => void;
  /** Replaces the brand's logo. */
  title?: string;
}

const touchArea = { alignItems: "center", boxSize: "44px", justifyContent: "center" } as const;

/** The header of the sign-in screens. Its close button closes the whole sign-in. */
export const AuthHeader = observer(function AuthHeader(props: AuthHeaderProps) {
  const { navigation, onBack, title } = props;
  const { top } = useInsets();
  const brandName = useStore().common.appAttributes?.concept?.conceptCodeDesc;
  return (
    <HStack
      alignItems="center"
      bg="loginScreenHeaderBackground"
      height={`${Math.max(100, top + 56)}px`}
      pt={`${top}px`}
      px={1}
    >
      {onBack ? (
        <Pressable accessibilityLabel="go back" onPress={onBack} {...touchArea}>
          <BrandIcon fill="role.onHeader" height={20} iconName="left-arrow" width={20} />
        </Pressable>
      ) : (
        <Box {...touchArea} />
      )}
      <Center flex={1}>
        {title ? (
          <HeaderTitle accessibilityRole="header">{title}</HeaderTitle>
        ) : (
          <BrandIcon alt={brandName} height={54} iconName="brand-logo-onboarding" width={178} />
        )}
      </Center>
      <Pressable
        accessibilityLabel={t(
          "accessibility.button.auth_stack_header_close_button",
          "Close Screen",
        )}
        accessibilityRole="button"
        onPress={() => navigation.getParent()?.goBack()}
        {...touchArea}
      >
        <BrandIcon fill="role.onHeader" height={20} iconName="mobile-auth-close-icon" width={20} />
      </Pressable>
    </HStack>
  );
});
