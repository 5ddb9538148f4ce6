import { HStack } from "vornix/ui/elements/stack";
import { Tooltip } from "vornix/ui/overlay/tooltip";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface InfoTipProps {
  label: string;
  isWhite?: boolean;
}

export const InfoTip = ({ label, isWhite }: InfoTipProps) => (
  <Tooltip hasArrow label={label} openDelay={100} placement="top">
    <HStack
      accessibilityLabel={label.replaceAll("\n", " ")}
      accessible
      role="img"
      tabIndex={0}
      {...extraTouchArea(14)}
    >
      <BrandIcon
        alt=""
        height={16}
        iconName={isWhite ? "info-circle-white" : "info-circle"}
        width={16}
      />
    </HStack>
  </Tooltip>
);
