import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { VStack } from "vornix/ui/elements/stack";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { SpecialOffersChoice } from "vornix/widgets/inputs/special-offers-choice";
import type { JoinWaitlistModel } from "../../join-waitlist-model";
import { useWaitlist } from "../../use-waitlist";
import { ContactForm } from "./contact-form";
import { ContactSummary } from "./contact-summary";
import { phoneText } from "./phone-text";

interface FormComponentProps {
  isFormDisabled?: boolean;
  hideCheckBox?: boolean;
  /** Uses the title of the site's edit page. */
  isEditWaitlist?: boolean;
}

/** The form for contact data. In narrow windows, a summary can replace the fields. */
export const FormComponent = observer(function FormComponent(props: FormComponentProps) {
  const { isFormDisabled = false, hideCheckBox, isEditWaitlist } = props;
  const { joinWaitlistModel: model } = useWaitlist();
  const { isLoggedIn } = useStore().user;
  const isNarrow = useIsNarrow();
  const [isOpen, setIsOpen] = useState(!isNarrow);
  // Wide windows show the whole form, and invalid fields must be visible.
  if (!isOpen && (!isNarrow || model.isJWFormNotValid)) setIsOpen(true);
  useChangeFlag(model);
  return (
    <VStack
      onLayout={({ nativeEvent }) => model.setScrollJoinWaitlistFormElement(nativeEvent.layout.y)}
      px={4}
      space={5}
    >
      {model.hiddenContact ? null : !isOpen && isLoggedIn && model.email ? (
        <ContactSummary onEdit={() => setIsOpen(true)} />
      ) : (
        <ContactForm isDisabled={isFormDisabled} isEditWaitlist={isEditWaitlist} />
      )}
      {hideCheckBox ? null : (
        <SpecialOffersChoice
          isChecked={model.eclubOptin}
          isDisabled={isFormDisabled}
          onChange={(isWanted) => {
            model.eclubOptin = isWanted;
          }}
        />
      )}
    </VStack>
  );
});

/** Records in the model whether the form differs from its first state. */
function useChangeFlag(model: JoinWaitlistModel) {
  const { firstName, lastName, email, phoneNumber, eclubOptin } = model;
  const shown = JSON.stringify([firstName, lastName, email, phoneText(phoneNumber), eclubOptin]);
  const [first] = useState(shown);
  useEffect(() => model.setIsWaitlisFormDataChange(shown !== first), [model, shown, first]);
}
