import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { VStack } from "vornix/ui/elements/stack";
import { ScrollTargets } from "vornix/widgets/scrollers/scroll-targets";
import { AgreementLine } from "../agreement-line";
import { MutedText } from "../muted-text";
import { BirthdayField } from "../new-account/additional-details";
import { AuthPage } from "./auth-page";
import { OffersToggle } from "./create-account";
import { CreateAccountAction } from "./create-account-action";
import { useCreateAccount } from "./use-create-account";
import { ZipCodeSelection } from "./zip-code-selection";

/** Asks a new guest for details that Apple doesn't provide. */
export const CreateAccountForAppleSignin = observer(function CreateAccountForAppleSignin() {
  const { user } = useStore();
  const form = useCreateAccount({ isPasswordValid: true, fromAppleSignIn: true });
  useEffect(() => {
    user.loginModal.userSelectedProfilePicture = null;
  }, [user]);
  return (
    <ScrollTargets value={form.targets}>
      <AuthPage
        failure={form.failure}
        footer={
          <CreateAccountAction isBusy={form.lock.isBusy} label="SUBMIT" onPress={form.submit} />
        }
        scroller={form.scroller}
        title="Additional Details"
      >
        <VStack space={7}>
          <BirthdayField />
          <VStack space={2}>
            <ZipCodeSelection isSubmitted={form.isSubmitted} />
            <MutedText data="Share your zip code to see location details, menu, and more for your preferred restaurant location." />
          </VStack>
          <OffersToggle />
          <AgreementLine button="Submit" />
        </VStack>
      </AuthPage>
    </ScrollTargets>
  );
});
