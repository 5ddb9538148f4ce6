import { WineGiftConfirmation } from "vornix/features/wine/gift-a-wine/view/wine-gift-confirmation";
import { AddEditKeyholder } from "vornix/features/wine/keyholders/view/add-edit-keyholder";
import { Keyholders } from "vornix/features/wine/keyholders/view/keyholders";
import type { ScreenParams } from "../../navigation/screen-params";
import { withWineLocker } from "./with-wine-locker";

/* Screens of the wine locker in the root stack. */

interface KeyholderFormProps {
  route: { params?: ScreenParams["EditKeyholder"] };
}

export const KeyholdersScreen = withWineLocker(Keyholders);
export const KeyholderFormScreen = withWineLocker(({ route }: KeyholderFormProps) => (
  <AddEditKeyholder {...route.params} />
));
export const WineGiftConfirmationScreen = withWineLocker(WineGiftConfirmation);
