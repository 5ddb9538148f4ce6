import { HowMobilePayWorks as Explanation } from "vornix/features/mobile-pay/view/how-it-works/how-mobile-pay-works";
import type { Navigator } from "../../navigation/open-route";

export const HowMobilePayWorks = ({ navigation }: { navigation: Navigator }) => (
  <Explanation onClose={() => navigation.goBack()} />
);
