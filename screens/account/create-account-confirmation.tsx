import { observer } from "mobx-react-lite";
import { CreateAccountConfirmation } from "vornix/features/account/new-account/create-account-confirmation";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { useBrandName } from "vornix/widgets/brand/use-brand-name";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

/** Shows the brand's logo instead of a header. */
export const CreateAccountConfirmationScreen = observer(function CreateAccountConfirmationScreen() {
  const brandName = useBrandName();
  return (
    <Box bg="role.card" flex={1} pt={`${useInsets().top}px`}>
      <Center borderBottomWidth={1} borderColor="themeSectionSeparator" py={3}>
        <BrandIcon alt={brandName} height={40} iconName="auth-brand-logo" width={132} />
      </Center>
      <CreateAccountConfirmation />
    </Box>
  );
});
