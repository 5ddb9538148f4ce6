import { FullScreenPromotion } from "vornix/features/home/promotion/full-screen-promotion";

export const HomescreenPromotion = ({ navigation }: { navigation: { goBack(): void } }) => (
  <FullScreenPromotion goBack={() => navigation.goBack()} />
);
