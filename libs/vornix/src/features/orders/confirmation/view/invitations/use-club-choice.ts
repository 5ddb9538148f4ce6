import { useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { BrandRules } from "vornix/foundation/brand-rules";

/**
 * Whether the guest wants the brand's offers by e-mail, and those of which sister brands. The form
 * of a new account learns of the first at once.
 */
export function useClubChoice(conceptCode = "") {
  const { signUpModel } = useStore().user;
  const [isWanted, setIsWanted] = useState(true);
  const [clubs, setClubs] = useState<string[]>([]);

  // Where they are of less interest, their list opens only when the guest asks for it.
  const startsOpen = !new BrandRules(conceptCode.toUpperCase()).hideSecondarySignupSources();
  const [opening, setOpening] = useState({ startsOpen, isListOpen: startsOpen });
  if (opening.startsOpen !== startsOpen) setOpening({ startsOpen, isListOpen: startsOpen });

  useEffect(() => signUpModel.setPrimaryEclubChecked(isWanted), [signUpModel, isWanted]);
  return {
    isWanted,
    want(isWantedNow: boolean) {
      setIsWanted(isWantedNow);
      setClubs([]);
    },
    clubs,
    setClubs,
    isListOpen: opening.isListOpen,
    toggleList: () => setOpening({ startsOpen, isListOpen: !opening.isListOpen }),
  };
}

export type ClubChoice = ReturnType<typeof useClubChoice>;
