import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { t } from "vornix/foundation/texts";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { LinkComp } from "vornix/widgets/tracking/link-comp";
import { BulletPoints } from "../view/bullet-points";
import { ConfirmButton } from "../view/confirm-button";
import { Card } from "../view/delivery-section";

const addressPage = "/delivery/catering-delivery-address";
const key = "order_selection_modal.catering_delivery";

/** The settings for catering, or the question whether to switch to catering. */
export const CateringSettings = observer(function CateringSettings() {
  const { orderContext } = useStore().user.sessionDetails ?? {};
  const isCatered = orderContext?.orderTypeValue === ORDER_TYPES.CATERING_DELIVERY;
  return (
    <ScrollView contentContainerStyle={{ padding: 16 }}>
      <VStack space={3}>{isCatered ? <CurrentDelivery /> : <ChangeToCatering />}</VStack>
    </ScrollView>
  );
});

const CurrentDelivery = observer(function CurrentDelivery() {
  const { appAttributes, orderSettingsModel: settings, timeModel } = useMenuList();
  const brand = appAttributes?.concept?.conceptCodeDesc;
  const detailsPage = "/delivery/restaurant-date-and-time";
  return (
    <>
      <Text fontSize={18} variant="title">
        Delivery Details
      </Text>
      <Card
        action={
          <EditLink
            dataLinkInfo="cart|ordertype switch modal|catering delivery address edit cta"
            href={`${addressPage}?edit=true`}
            label="Edit"
          />
        }
        text={settings.deliveryOrPickupLocationAddress}
        title="Delivery Address"
      />
      <Card
        action={<EditLink href={detailsPage} label="Change" />}
        text={`${brand}, ${settings.currentRestaurant?.restaurantName}`}
        title="Delivery From"
      />
      <Card
        action={<EditLink href={detailsPage} label="Change" />}
        text={timeModel.displayDate ?? ""}
        title="Delivery Date and Time"
      />
    </>
  );
});

interface EditLinkProps {
  /** The link's name in the analytics reports. */
  dataLinkInfo?: string;
  href: string;
  label: string;
}

const EditLink = ({ dataLinkInfo, href, label }: EditLinkProps) => (
  <LinkComp className={dataLinkInfo && "trackContent"} dataLinkInfo={dataLinkInfo} href={href}>
    <Text color="secondary.300" underline>
      {label}
    </Text>
  </LinkComp>
);

const ChangeToCatering = observer(function ChangeToCatering() {
  const { platformUtil } = useStore();
  const { cateringDeliveryMinOrderAmount: least, checkoutShippingPriceTooltip: fee } =
    useMenuList().orderSettingsModel;
  const points = [
    t(
      `${key}.text1`,
      "Changing to catering delivery may update the earliest date and time for your order.",
    ),
    t(`${key}.text2`, "Must order online by 5 PM for next day catering delivery."),
    t(`${key}.text3`, `$${least} minimum order.`),
    t(`${key}.text4`, fee ?? ""),
  ];
  return (
    <>
      <Text fontSize={18} variant="title">
        {t(`${key}.header`, "Change to Catering?")}
      </Text>
      <BulletPoints points={points.filter(Boolean)} />
      <Text variant="orderTypeSectionPointText">
        {t(`${key}.text5`, "Would you like to continue with catering delivery?")}
      </Text>
      <ConfirmButton mt={2} onPress={() => platformUtil.navigateToRoute(addressPage)} />
    </>
  );
});
