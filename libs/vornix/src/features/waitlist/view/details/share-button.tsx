import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { useCanShare } from "vornix/widgets/hooks/use-can-share";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

/** Tells others where the guest waits. */
export function ShareButton({ shareRestInfo }: { shareRestInfo?: () => void }) {
  if (!useCanShare()) return null;
  return (
    <TrackComp dataLinkInfo="share rdp cta">
      <Pressable
        _pressed={{ opacity: 0.6 }}
        minHeight="44px"
        onPress={() => shareRestInfo?.()}
        px={3}
        role="button"
        space={2}
        variant="restaurantDetails_RestInfo_ShareButton_Icon"
      >
        <BrandIcon height={18} iconName="jwc-share" width={18} />
        <Text fontWeight={400} mx={0} variant="restaurantDetails_RestInfo_PhoneNumberText">
          {t("label.restdetails.restinfo.share", "Share")}
        </Text>
      </Pressable>
    </TrackComp>
  );
}
