import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Text } from "vornix/ui/elements/text";
import { CustomMobileHeader } from "vornix/widgets/headers/custom-mobile-header";
import { useLogIn } from "vornix/widgets/hooks/use-log-in";
import { BackIcon } from "./back-icon";
import type { HeaderProps } from "./header-props";
import { SecureTitle } from "./secure-title";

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
          <Text color="reserveTableHeaderRightButtonText" variant="LoginHeaderText">
            {logIn}
          </Text>
        )
      }
      shadow={1}
      title={
        <SecureTitle
          accessibilityLabel={t(
            "accessibility.button.checkout_screens_header_title_secure_checkout",
            "secure-checkout",
          )}
        >
          {title}
        </SecureTitle>
      }
    />
  );
});
