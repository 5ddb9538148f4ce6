/*
 * Shows who picks up an order and, if it is brought to the car, which vehicle to look for.
 * PickupDetails gets all its data as props and builds one or two instances of Row, which lie below
 * one another with a divider in narrow windows and side by side in wide ones.
 */
import type { ReactNode } from "react";
import { VehicleSVG } from "vornix/features/orders/vehicle/view/vehicle-svg";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Divider } from "vornix/ui/elements/divider";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { CardLayout } from "./card-layout";
import { CardTitle } from "./card-title";
import { PhoneLink } from "./phone-link";

interface PickupDetailsProps {
  carType?: string;
  carColor?: string;
  /**
   * The name is shown as it is given; its row is rendered even without a name.
   */
  pickupName?: string;
  /**
   * This number is both shown and dialed by PhoneLink. If it is missing or empty, PhoneLink
   * renders nothing, and the separator before it is left out too.
   */
  pickUpContact?: string;
  /** True if the restaurant offers curbside pickup. */
  isCurbsideTogo?: boolean;
  /** True if this order is brought to the guest's car. */
  isPickupLotside: boolean;
}

/**
 * The text variant shared by the values in both rows.
 */
const words = "confirmationPickupPersonDetails";

/** The name and phone number for the pickup, and the vehicle for curbside pickup. */
export function PickupDetails(props: PickupDetailsProps) {
  const { carType, carColor, isCurbsideTogo, isPickupLotside } = props;
  const isNarrow = useIsNarrow();
  // Both conditions are needed: a restaurant may offer curbside pickup while this order is
  // collected inside. If `isCurbsideTogo` is undefined, so is the result, and React renders
  // nothing for it.
  const isAtCar = isCurbsideTogo && isPickupLotside;
  return (
    <CardLayout p={4} space={4}>
      <CardTitle variant="confirmationPickupDetailsHeader">
        {t("orderconf-pickup-details-lbl")}
      </CardTitle>
      <Box direction={isNarrow ? "column" : "row"} space={4}>
        {isAtCar && (
          <Row
            picture={<VehicleSVG color={carColor} type={carType} />}
            title={t("orderconf-lotside-lbl")}
          >
            <HStack alignItems="center" aria-hidden space={2}>
              <Text variant={words}>{carType}</Text>
              <Separator />
              <Text variant={words}>{carColor}</Text>
            </HStack>
          </Row>
        )}
        {isAtCar && isNarrow && <Divider bg="orderConfirmationDivider" />}
        <Row
          picture={<BrandIcon height={42} iconName="pickup-user" width={42} />}
          title={t("orderconf-tobepickup-lbl")}
        >
          <HStack alignItems="center" flexWrap="wrap" space={2}>
            <Text variant={words}>{props.pickupName}</Text>
            {props.pickUpContact ? <Separator /> : null}
            <PhoneLink phoneNumber={props.pickUpContact} variant={words} />
          </HStack>
        </Row>
      </Box>
    </CardLayout>
  );
}

/**
 * A thin vertical line between two values in the same row. It has a fixed height because an empty
 * box would otherwise collapse.
 */
const Separator = () => <Box bg="orderConfirmationDivider" height="14px" width="1px" />;

interface RowProps {
  /**
   * Expected to fit into the 42px square that Row reserves for it.
   */
  picture: ReactNode;
  title: string;
  children: ReactNode;
}

/**
 * The square for the picture has the same size in each row, so the titles line up when the rows
 * are stacked. From the `md` breakpoint on, `flex` gives rows that lie side by side equal shares
 * of the width.
 */
const Row = ({ picture, title, children }: RowProps) => (
  <HStack alignItems="center" flex={{ md: 1 }} space={3}>
    <Center boxSize="42px">{picture}</Center>
    <VStack flex={1} space={1}>
      <Text variant="confirmationPickupDetailsSubTitle">{title}</Text>
      {children}
    </VStack>
  </HStack>
);
