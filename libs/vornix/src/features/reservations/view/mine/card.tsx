import { observer } from "mobx-react-lite";
import moment from "moment";
import type { Reservation as ReservationRecord } from "vornix/api/types/reservation-types";
import type { IconName } from "vornix/assets/icon-names";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { share } from "vornix/widgets/layout/share";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { DirectionsLink } from "../directions-link";
import { Fact } from "../fact";
import { addressText, cardShareText } from "./card-texts";

interface CardProps {
  res: ReservationRecord;
  pastReservation?: boolean;
  onCancel: () => void;
  onEdit: () => void;
}

/** A reservation in the guest's list. */
export const Card = observer(function Card({ res, pastReservation, ...changes }: CardProps) {
  const { restaurantDetail: restaurant, details } = res;
  return (
    <Box
      bg="reservationsCardBg"
      borderColor="reservationBorderColor"
      borderWidth={1}
      overflow="hidden"
      radiusValue={8}
      variant="borderRadiusValue"
    >
      <HStack alignItems="flex-start" justifyContent="space-between" p={4} space={3}>
        <VStack flex={1} space={1}>
          <Text variant="reservationListCardLocationText">
            {t("reservation_text_location", "Location")}
          </Text>
          <Text variant="reservationListCardRestName">{restaurant?.restaurantName}</Text>
          <Text variant="reservationListCardRestAddress">{addressText(restaurant)}</Text>
        </VStack>
        <DirectionsLink restaurant={restaurant} variant="reservationListCardDirections" />
      </HStack>
      <HStack px={4} py={3} space={3}>
        <Fact
          label={t("reservation_text_picker.label.date", "Date")}
          value={moment(details.date, "YYYY-MM-DD").format("D MMM")}
        />
        <Fact label={t("reservation_text_card.label.date", "Time")} value={details.time} />
        <Fact
          label={t("reservation_text_picker.label.party_size", "Party Size")}
          value={`${details.partySize} Guests`}
        />
      </HStack>
      {pastReservation ? null : <Actions res={res} {...changes} />}
    </Box>
  );
});

const Actions = observer(function Actions({ res, onCancel, onEdit }: CardProps) {
  const { concept, productionURL } = useStore().common.appAttributes ?? {};
  const shareReservation = () =>
    void share({
      type: "general",
      title: res.restaurantDetail?.restaurantName,
      message: cardShareText(concept?.conceptCodeDesc ?? "", res),
      url: productionURL && `https://${productionURL}/reservations`,
    });
  const canShare = useIsPhoneApp() || Boolean(navigator.share);
  const between = <Divider bg="reservationBorderColor" orientation="vertical" />;
  return (
    <HStack borderColor="reservationBorderColor" borderTopWidth={1}>
      <Action iconName="pencil" onPress={onEdit} text={t("reservation_text_edit_card", "Edit")} />
      {between}
      <Action
        iconName="leave-queue"
        onPress={onCancel}
        text={t("reservation_text_cancel_card", "Cancel")}
      />
      {canShare ? (
        <>
          {between}
          <Action
            iconName="jwc-share"
            onPress={shareReservation}
            text={t("reservation_text_share", "Share")}
          />
        </>
      ) : null}
    </HStack>
  );
});

interface ActionProps {
  iconName: IconName;
  text: string;
  onPress: () => void;
}

const Action = ({ iconName, text, onPress }: ActionProps) => (
  <Pressable
    _pressed={{ opacity: 0.6 }}
    alignItems="center"
    direction="row"
    flex={1}
    justifyContent="center"
    minH="48px"
    onPress={onPress}
    role="button"
  >
    <BrandIcon alt="" height={16} iconName={iconName} width={16} />
    <Text variant="reservationListCardCtaText">{text}</Text>
  </Pressable>
);
