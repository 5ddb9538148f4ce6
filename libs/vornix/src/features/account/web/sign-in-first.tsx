import { useStore } from "vornix/core/use-store";
import { BrandFooter } from "vornix/features/footer/brand-footer";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";
import { invisible } from "vornix/widgets/layout/invisible";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";

/** Shown instead of the account until the guest has signed in. */
export function SignInFirst() {
  const { user } = useStore();
  return (
    <Invitation createAccount={() => void user.doLogin(true)} logIn={() => void user.doLogin()} />
  );
}

/** Shown until the stores have loaded. A guest without `hasRestaurant` isn't signed in. */
export const AccountShell = ({ hasRestaurant }: { hasRestaurant: boolean }) =>
  hasRestaurant ? <LoadingSpinner /> : <Invitation />;

interface InvitationProps {
  /** Undefined until the stores have loaded. The buttons are invisible until then. */
  logIn?: () => void;
  createAccount?: () => void;
}

function Invitation({ logIn, createAccount }: InvitationProps) {
  const room = logIn ? undefined : invisible;
  return (
    <>
      <Center flex={1} px={6} py={16} space={5}>
        <Text aria-level={1} role="heading" variant="myAccountContainerTitle">
          {t("text.myAccount.header", "My Account")}
        </Text>
        <Text color="role.body" fontSize={16} textAlign="center">
          {"Please sign in to see your account."}
        </Text>
        <Button minW="200px" onPress={logIn} style={room} variant="exploreCreateAccountBtn">
          {"LOG IN"}
        </Button>
        <Button minW="200px" onPress={createAccount} style={room} variant="exploreMenuButton">
          {"CREATE ACCOUNT"}
        </Button>
      </Center>
      <BrandFooter />
    </>
  );
}
