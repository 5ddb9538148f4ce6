/*
 * Greets the guest at the top of the confirmation, with a picture, a title and the address that
 * the confirmation e-mail goes to. Greeting takes the order's facts from its props and only the
 * picture's URL from the store. Two measures steer the layout: `useIsNarrow` decides which
 * elements exist, while the `base` and `lg` values decide how they are arranged. In narrow windows
 * the order number is left out and the subheading moves below the title's box.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { useStore } from "vornix/core/use-store";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { hasText, t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { Image } from "vornix/ui/elements/image";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import type { ThanksForYourOrderProps } from "./thanks-for-your-order";

interface GreetingProps extends ThanksForYourOrderProps {
  /** Rendered beside the sentence about the confirmation e-mail. */
  children?: ReactNode;
}

/**
 * Changes only the first letter: "anna lee" becomes "Anna lee". An empty name stays empty.
 */
const capitalized = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);

function titleOf({ orderType, customerName }: GreetingProps) {
  // To-go deliveries get a fixed title without the guest's name.
  if (orderType === ORDER_TYPES.TOGO_DELIVERY) return "Order Confirmation";
  const start = t("text.orderconf.thank.msg.pre");
  const end = t("text.orderconf.thank.msg.post");
  // The text before the name may end with a comma that makes no sense without one. With "Thank
  // you, " and "!", a missing name gives "Thank you!", and "anna" gives "Thank you, Anna!" if the
  // first text has no space at its end.
  if (!customerName) return start.replace(/,\s*$/, "") + end;
  return `${start} ${capitalized(customerName)}${end}`;
}

/** The page's title, and the address to which the confirmation e-mail was sent. */
export const Greeting = observer(function Greeting(props: GreetingProps) {
  const isNarrow = useIsNarrow();
  const isPhoneApp = useIsPhoneApp();
  const uri = useStore().orderConfirmation?.orderConfirmationModel.thanksForYourOrderImageURL;
  // The app always has a picture, as Picture falls back to the brand's image. On the site there is
  // one only if the store has a URL; without it, the box gets padding at the top instead.
  const hasPicture = isPhoneApp || Boolean(uri);
  // Checked with `hasText` before use, so that a brand without this text gets no empty line.
  const subheading = "text.orderconf.thank.subheading";
  const align = { base: "center", lg: "left" } as const;
  return (
    <>
      <Box
        alignItems="center"
        direction={{ base: "column", lg: "row" }}
        px={4}
        pt={{ base: hasPicture ? 0 : 4, lg: 4 }}
        space={{ base: 2, lg: 5 }}
      >
        {hasPicture && <Picture uri={uri} />}
        <VStack alignSelf="stretch" flexShrink={1} justifyContent="center" space={1}>
          <Text role="heading" textAlign={align} variant="confirmationThankYouTitle">
            {titleOf(props)}
          </Text>
          {!isNarrow && hasText(subheading) && (
            <Text fontSize={20} textAlign={align}>
              {t(subheading)}
            </Text>
          )}
          {!isNarrow && (
            <Text textAlign={align} variant="confirmationOrderNumber">
              {t("orderconf-order-lbl") + (props.orderNumber ?? "")}
            </Text>
          )}
        </VStack>
      </Box>
      {!isNarrow && <Divider bg="orderConfirmationDivider" mt={4} />}
      {isNarrow && hasText(subheading) && (
        <>
          <Text px={4} textAlign="center" variant="confirmationThankYouMailText">
            {t(subheading)}
          </Text>
          <Divider bg="orderConfirmationDivider" mt={4} />
        </>
      )}
      <HStack alignItems="center" p={4} space={4}>
        <Text flex={1} textAlign={align} variant="confirmationThankYouMailText">
          {`${t("text.orderconf.emailconf.msg")} `}
          <Text variant="confirmationThankYouMail">{props.customerEmail}</Text>
        </Text>
        {props.children}
      </HStack>
    </>
  );
});

/** Below the `lg` breakpoint, the picture overlaps the card's top edge. */
function Picture({ uri }: { uri?: string }) {
  // Shared by both kinds of image so that they are interchangeable. Below `lg`, the margin pulls
  // the 86px picture up by 60px, which leaves 26px of it in its normal place.
  const look = {
    alt: "",
    boxSize: { base: "86px", lg: "110px" },
    mt: { base: "-60px", lg: 0 },
    resizeMode: "contain",
  } as const;
  // An empty string counts as no URL here, just as in `hasPicture`.
  return uri ? (
    <Image {...look} source={{ uri }} />
  ) : (
    <BrandImage {...look} fileName="order-confirmation-car" />
  );
}
