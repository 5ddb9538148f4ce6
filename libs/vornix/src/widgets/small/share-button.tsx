import { t } from "vornix/foundation/texts";
import { Divider } from "vornix/ui/elements/divider";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { useCanShare } from "../hooks/use-can-share";
import { TrackComp } from "../tracking/track-comp";
import { BrandIcon } from "./brand-icon";

interface ShareButtonProps {
  shareRestInfo: () => void;
  /** Shows a vertical line to the left of the button. */
  showDivider?: boolean;
}

export function ShareButton({ shareRestInfo, showDivider = true }: ShareButtonProps) {
  if (!useCanShare()) return null;
  return (
    <>
      {showDivider && (
        <Divider
          alignSelf="center"
          bg="restaurantNumberAndDistanceDividerColor"
          height="20px"
          orientation="vertical"
        />
      )}
      <TrackComp dataLinkInfo="share rdp cta">
        <Pressable
          _pressed={{ opacity: 0.6 }}
          minHeight="44px"
          onPress={() => shareRestInfo()}
          px={3}
          space={2}
          variant="restaurantDetails_RestInfo_ShareButton_Icon"
        >
          <BrandIcon height={20} iconName="rd-share" width={18} />
          <Text fontWeight={400} mx={0} variant="restaurantDetails_RestInfo_PhoneNumberText">
            {t("label.restdetails.restinfo.share", "Share")}
          </Text>
        </Pressable>
      </TrackComp>
    </>
  );
}
