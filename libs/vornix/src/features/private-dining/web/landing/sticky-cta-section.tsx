import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { Stack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useSiteLink } from "vornix/widgets/tracking/use-site-link";
import { usePrivateDining } from "../use-private-dining";

/** The link to the request form, in a bar that sticks to the window's lower edge. */
export const StickyCTASection = observer(function StickyCTASection() {
  const { privateDiningURLPath } = usePrivateDining().privateDiningModel;
  const link = useSiteLink(`${privateDiningURLPath}/make-a-request`, {
    dataLinkInfo: "private-dining make-a-request cta",
  });
  return (
    <Stack
      _web={{ position: "sticky" }}
      bottom={0}
      variant="pd_landing_stickyFooter_container"
      zIndex={1}
    >
      <Text
        style={{ textWrap: "balance" } as object}
        textAlign={{ base: "center", lg: "left" }}
        variant="pd_landing_stickyContainer_label"
      >
        {t(
          "stickyCTA.privateDining.text",
          "Please submit a request and a member of our team will contact you.",
        )}
      </Text>
      <Button
        {...link}
        variant="pd_landing_stickyFooter_pdReqCTA"
        width={useIsNarrow() ? "100%" : undefined}
      >
        <Text variant="pd_landing_makeAReq_ctaText">Make A Request</Text>
      </Button>
    </Stack>
  );
});
