import { useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { BrandRules } from "vornix/foundation/brand-rules";

/** The state of the eClub's checkboxes. */
export function useClubChoice(conceptCode = "") {
  const { signUpModel } = useStore().user;
  const [isWanted, setIsWanted] = useState(true);
  const [clubs, setClubs] = useState<string[]>([]);

  // The brand's rules decide whether the list of sister brands starts open.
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
