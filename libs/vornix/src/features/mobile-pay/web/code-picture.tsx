import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { BelowHeader } from "vornix/widgets/headers/web/below-header";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";

/** Shows where the code is printed on a check. */
export const CodePicture = () => (
  <VStack alignItems="center" bg="mobilePayGuidlineBgColor" p={5} space={4}>
    <BrandImage alt="" fileName="mobile-pay-web-img" height="170px" width="120px" />
    <Text color="role.body" fontSize={13} lineHeight={20} textAlign="center">
      {t(
        "label.mobilepay.pay_check_visit_link",
        "The payment code is printed at the foot of your check.",
      )}
    </Text>
  </VStack>
);

/** The placeholder of the site's Mobile Pay page. */
export const PayShell = () => (
  <BelowHeader>
    <CodePicture />
    <LoadingSpinner />
  </BelowHeader>
);
