import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { t } from "vornix/foundation/texts";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { HtmlComp } from "vornix/widgets/media/html-comp";
import { useScrollTarget } from "vornix/widgets/scrollers/scroll-targets";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { PopoverWrapper } from "vornix/widgets/tooltips/popover-wrapper";
import { sectionTitle } from "../text-styles";
import { AgeConfirmation } from "./age-confirmation";
import { ContactInfoForm } from "./contact-info-form";
import { ContactInfoPreview } from "./contact-info-preview";
import { SendSpecialOffers } from "./send-special-offers";

interface ContactDetailsProps {
  /** If above 0, a missing age confirmation is shown as an error. */
  isPlaceOrderClicked: number;
}

/** The contact details, the checkbox for special offers, and the age confirmation. */
export const ContactDetails = observer(function ContactDetails({
  isPlaceOrderClicked,
}: ContactDetailsProps) {
  const { isSmartPaySelected } = usePayment();
  const { isApplePaySelected } = useCheckout().contactInfoModel;
  const [isEditing, setIsEditing] = useState(false);
  const place = useScrollTarget("contact");
  return (
    <VStack px={4} py={5} ref={place} space={5}>
      {(!isSmartPaySelected || isApplePaySelected) && (
        <Contact isEditing={isEditing} setIsEditing={setIsEditing} />
      )}
      <SendSpecialOffers />
      <AgeConfirmation showsError={isPlaceOrderClicked > 0} />
    </VStack>
  );
});

interface ContactProps {
  isEditing: boolean;
  setIsEditing: (isEditing: boolean) => void;
}

/** Not rendered for PayPal and Google Pay, which provide the contact details. */
const Contact = observer(function Contact(props: ContactProps) {
  const { isEditing, setIsEditing } = props;
  const { user, winWidth } = useStore();
  const { isContactInfoValid } = useCheckout().contactInfoModel;
  const isKnown = user.isLoggedIn && isContactInfoValid && !isEditing;
  return (
    <VStack space={5}>
      <HStack alignItems="center" space={2}>
        <Text {...sectionTitle}>Contact Details</Text>
        <PopoverWrapper
          placement="bottom"
          popoverContent={
            <HtmlComp
              baseStyle={{ color: "tooltipTextColor", fontSize: 13, lineHeight: 18 }}
              contentWidth={winWidth}
              innerHtml={t("tooltip.contact_details")}
            />
          }
          triggerElement={<BrandIcon height={18} iconName="info" width={18} />}
        />
      </HStack>
      {isKnown ? (
        <ContactInfoPreview setShowForm={setIsEditing} />
      ) : (
        <ContactInfoForm onTyping={() => setIsEditing(true)} />
      )}
    </VStack>
  );
});
