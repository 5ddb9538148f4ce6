import { observer } from "mobx-react-lite";
import { breadSentence } from "vornix/features/cart/view/bread/bread-sentence";
import { useBreadSticks } from "vornix/features/cart/view/bread/use-bread-sticks";
import { Text } from "vornix/ui/elements/text";

/** Says how much bread the order includes. */
export const BreadSticksTotalSummaryText = observer(function BreadSticksTotalSummaryText({
  totalBreadCount,
}: {
  totalBreadCount: number;
}) {
  const { brandCode, brandSpecificProduct: product } = useBreadSticks();
  const [, words] = breadSentence(brandCode, totalBreadCount, product || "");
  return (
    <Text color="role.body" fontSize={13} lineHeight={18} variant="breadsticksCheckoutBannerText">
      <Text color="secondary.300" fontWeight={700} variant="breadsticksCheckoutBannerNumberText">
        {totalBreadCount}
      </Text>
      {words}
    </Text>
  );
});
