import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { VStack } from "vornix/ui/elements/stack";
import { useOffersText } from "vornix/widgets/inputs/special-offers-choice";
import { ScrollTargets } from "vornix/widgets/scrollers/scroll-targets";
import { AgreementLine } from "../agreement-line";
import { BirthdayField } from "../new-account/additional-details";
import { AuthPage } from "./auth-page";
import { CreateAccountAction } from "./create-account-action";
import { EmailAndPassword, FirstAndLastName, MobileField } from "./new-account-fields";
import type { SignInNavigation } from "./sign-in-navigation";
import { AuthOrDivider, SocialLogin, type SocialSignIn } from "./social-login";
import { SubscribeToggle } from "./subscribe-toggle";
import { useCreateAccount } from "./use-create-account";
import { ZipCodeSelection } from "./zip-code-selection";

interface CreateAccountProps extends SignInNavigation {
  social: SocialSignIn;
}

export const CreateAccount = observer(function CreateAccount(props: CreateAccountProps) {
  const { social, replace } = props;
  const [isPasswordValid, setIsPasswordValid] = useState(false);
  const form = useCreateAccount({ isPasswordValid });
  const { lock, isSubmitted } = form;
  return (
    <ScrollTargets value={form.targets}>
      <AuthPage
        failure={form.failure}
        footer={
          <CreateAccountAction
            isBusy={lock.isBusy}
            label="CREATE ACCOUNT"
            onLogIn={() => lock.once(() => replace("Login"))}
            onPress={form.submit}
          />
        }
        scroller={form.scroller}
        title="Create Account"
      >
        <SocialLogin lock={lock} replace={replace} social={social} />
        <AuthOrDivider />
        <VStack space={7}>
          <FirstAndLastName isSubmitted={isSubmitted} />
          <EmailAndPassword isSubmitted={isSubmitted} setIsPasswordValid={setIsPasswordValid} />
          <MobileField isSubmitted={isSubmitted} />
          <BirthdayField />
          <ZipCodeSelection isSubmitted={isSubmitted} />
          <OffersToggle />
          <AgreementLine button="Create Account" />
        </VStack>
      </AuthPage>
    </ScrollTargets>
  );
});

export const OffersToggle = observer(function OffersToggle() {
  const form = useStore().user.signUpModel;
  return (
    <SubscribeToggle
      data={useOffersText()}
      isChecked={form.subscribeToOffers}
      switchFunction={(wantsOffers) => {
        form.subscribeToOffers = wantsOffers;
      }}
    />
  );
});
