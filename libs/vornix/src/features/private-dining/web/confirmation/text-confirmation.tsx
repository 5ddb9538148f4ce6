import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { taggedText } from "vornix/widgets/kv/tagged-text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { LinkComp } from "vornix/widgets/tracking/link-comp";
import { usePrivateDining } from "../use-private-dining";

/** Thanks the guest and explains the next steps. */
export const TextConfirmation = observer(function TextConfirmation() {
  const { privateDiningModel: model } = usePrivateDining();
  const { email, firstName, formattedRestaurantNumber: phone } = model;
  const message = t(
    "text.private_dining_confirmation.message",
    "A member of our team will contact you to discuss your event details and will confirm the availability of your desired date. If you have any questions or if your event is within the next {{day}} days, please call the restaurant at <0>{{phone}}</0> and ask to speak with a manager on duty.",
    { day: 7, phone },
  );
  return (
    <VStack variant="pd_confirmationText_Container">
      <BrandIcon alt="" height={20} iconName="pd-conf-icon" mt={-6} width={20} />
      <Text aria-level={1} role="heading" variant="pd_confirmation_title">
        {t(
          "title.private_dining_confirmation.thankyouHeading",
          `Thank you, ${firstName}. You have successfully submitted your private dining inquiry.`,
          [firstName],
        )}
      </Text>
      <Text variant="pd_confirmation_emailText">A confirmation email has been sent to</Text>
      <Text variant="pd_confirmation_email">{email}</Text>
      <Text style={{ whiteSpace: "normal" } as object} variant="pd_confirmation_salesMessage">
        {taggedText(message, [
          (words) => (
            <LinkComp href={`tel:${words}`}>
              <Text underline variant="pd_confirmation_restPhoneNum">{`${words} `}</Text>
            </LinkComp>
          ),
        ])}
      </Text>
    </VStack>
  );
});
