import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { CustomMobileHeader } from "vornix/widgets/headers/custom-mobile-header";
import { useLogIn } from "vornix/widgets/hooks/use-log-in";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { BackIcon } from "./back-icon";
import type { HeaderProps } from "./header-props";

const title = "Secure Checkout";
const logIn = "Log In";

export const SecureCheckoutHeader = observer(function SecureCheckoutHeader({
  navigation,
}: HeaderProps) {
  const { isLoggedIn } = useStore().user;
  return (
    <CustomMobileHeader
      fromMenu
      leftIcon={<BackIcon />}
      onLeftIconPress={() => navigation.goBack()}
      onRightIconPress={useLogIn()}
      rightIcon={
        isLoggedIn ? null : (
          <Text color="secondary.300" variant="LoginHeaderText">
            {logIn}
          </Text>
        )
      }
      shadow={1}
      title={
        <HStack
          accessibilityLabel={t(
            "accessibility.button.checkout_screens_header_title_secure_checkout",
            "secure-checkout",
          )}
          alignItems="center"
          space={1.5}
        >
          <BrandIcon height={20} iconName="mobile-secure-checkout" width={20} />
          <Text color="moreHeaderTitleTextColor" variant="CheckOutHeaderText">
            {title}
          </Text>
        </HStack>
      }
    />
  );
});
