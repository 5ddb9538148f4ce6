import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { t } from "vornix/foundation/texts";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { isAsapChosen, isAsapOffered } from "../asap-choices";
import { ConfirmePickupText } from "./confirme-pickup-text";
import { DateTimeChoiceButtons } from "./date-time-choice-buttons";
import { SiteScheduledOrderForm } from "./site-scheduled-order-form";

const { CATERING_DELIVERY, TOGO_DELIVERY } = ORDER_TYPES;

/** The pickup time. For a delivery order, explains the change to a pickup instead. */
export const DateAndTimePickSection = observer(function DateAndTimePickSection() {
  const { menuListModel, orderSettingsModel, timeModel } = useMenuList();
  const { orderType } = menuListModel;
  const { showTimeSidebar } = orderSettingsModel;
  if (orderType === CATERING_DELIVERY || orderType === TOGO_DELIVERY) return <ConfirmePickupText />;
  return (
    <>
      <DateTimeChoiceButtons timeModel={timeModel} />
      <VStack px={4} py={3} space={3}>
        {showTimeSidebar && isAsapOffered(timeModel) && timeModel.isSoonestChosen !== true && (
          <Text color="pickupDateTimeText">{t("label.pickup_date_time")}</Text>
        )}
        {isAsapChosen(timeModel) ? (
          <HStack alignItems="center" bg="asapOptionBg" p={4} space={3}>
            <BrandIcon alt="Clock" height={20} iconName="clock" width={20} />
            <Text color="asapTextColor" variant="asapText">
              {timeModel.asapTextForModalOption}
            </Text>
          </HStack>
        ) : (
          <SiteScheduledOrderForm />
        )}
        {showTimeSidebar && (
          <Text color="capacityInfoText" fontSize="xs">
            {t("text.capacity_text_pickup_times")}
          </Text>
        )}
      </VStack>
    </>
  );
});
