import { useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { BrandRules } from "vornix/foundation/brand-rules";

/**
 * The state of the eClub's checkboxes: whether the guest wants the brand's e-mail offers, and those
 * of which sister brands. The first is also stored in the sign-up form's model.
 */
export function useClubChoice(conceptCode = "") {
  const { signUpModel } = useStore().user;
  const [isWanted, setIsWanted] = useState(true);
  const [clubs, setClubs] = useState<string[]>([]);

  // For some brands, the list of sister brands starts collapsed.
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
