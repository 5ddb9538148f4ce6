import type { ReactNode } from "react";
import type { Root } from "vornix/core/root";
import { Stage } from "../../../../../gallery/stage";
import { ChangeBirthday } from "./edit/change-birthday";
import { ChangePassword } from "./edit/change-password";
import { EditEmail } from "./edit/edit-email";
import { CriticalMode, CriticalModeModal } from "./help/critical-mode";
import { CreateAccountConfirmation } from "./new-account/create-account-confirmation";
import { GiftCardLimit } from "./payment/gift-card-limit";

const Page = ({ children, prepare }: { children: ReactNode; prepare?: (root: Root) => void }) => (
  <Stage isScreen prepare={prepare}>
    {children}
  </Stage>
);

export const Password = () => (
  <Page>
    <ChangePassword />
  </Page>
);

export const Email = () => (
  <Page>
    <EditEmail heading="Edit Email Address" />
  </Page>
);

export const Birthday = () => (
  <Page>
    <ChangeBirthday />
  </Page>
);

/** For a guest who has signed up with a social account. */
export const Welcome = () => (
  <Page
    prepare={({ user: { userProfileModel: model } }) => {
      model.isSocialFlow = true;
      model.setAppAttributes({
        concept: { conceptCode: "pq", conceptCodeDesc: "Pennafor" },
        configs: {
          "orderconf-secondary-signup": "'general-mallow-logo','general-quarrington-logo'",
        },
      } as never);
    }}
  >
    <CreateAccountConfirmation />
  </Page>
);

export const FullOfGiftCards = () => (
  <Page>
    <GiftCardLimit isOpen onClose={() => {}} />
  </Page>
);

export const Down = () => (
  <Page>
    <CriticalMode />
  </Page>
);

export const DownDialog = () => (
  <Page>
    <CriticalModeModal isOpen />
  </Page>
);
