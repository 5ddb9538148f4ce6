import { Collapse } from "vornix/ui/elements/collapse";
import { Text } from "vornix/ui/elements/text";
import { Alert } from "vornix/ui/overlay/alert";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface AlertMessageProps {
  alertMessage: string;
  show: boolean;
}

export const AlertMessage = ({ alertMessage, show }: AlertMessageProps) => (
  <Collapse isOpen={show}>
    <Alert bg="themeErrorColor" radiusValue={8} variant="borderRadiusValue">
      <BrandIcon alt="alert" height={20} iconName="exclamation" width={20} />
      <Text color="themeErrorTextColor" flex={1} fontWeight={400} variant="deliveryErrorText">
        {alertMessage}
      </Text>
    </Alert>
  </Collapse>
);
