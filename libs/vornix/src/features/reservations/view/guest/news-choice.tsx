import { observer } from "mobx-react-lite";
import { type ReactNode, useState } from "react";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Checkbox } from "vornix/ui/form/checkbox";
import type { Club } from "vornix/widgets/inputs/club-boxes";
import { SpecialOffersChoice } from "vornix/widgets/inputs/special-offers-choice";
import { ArrowIcon } from "vornix/widgets/small/arrow-icon";
import { JoinEclub } from "./join-eclub";

/** The fields of a form that hold the choice of newsletters. */
interface NewsForm {
  eclubOption: boolean;
  /**
   * True after the guest has chosen all clubs of the sister brands. A reset of the form clears
   * this, but not the clubs.
   */
  secondarySub: boolean;
  secondarySubscriptions: string[];
  readonly secondarySignupSources: readonly Club[];
}

interface NewsChoiceProps {
  form: NewsForm;
  isDisabled?: boolean;
  /** True if guests can choose single clubs. Otherwise they join all clubs or none. */
  hasChoice: boolean;
  /** True if the list of clubs can be collapsed. */
  isFoldable?: boolean;
  /** The word for the sister brands in the text. */
  sisters: "brands" | "concepts";
}

/**
 * Checkboxes for the brand's special offers and, if these are chosen, for its sister brands' clubs.
 */
export const NewsChoice = observer(function NewsChoice(props: NewsChoiceProps) {
  const { form, isDisabled } = props;
  return (
    <>
      <SpecialOffersChoice
        isChecked={form.eclubOption}
        isDisabled={isDisabled}
        onChange={(isWanted) => {
          form.eclubOption = isWanted;
          // After a reset, the form still contains the clubs chosen for the last reservation.
          form.secondarySub = false;
          form.secondarySubscriptions = [];
        }}
      />
      {form.eclubOption ? <SisterBrands {...props} /> : null}
    </>
  );
});

const SisterBrands = observer(function SisterBrands(props: NewsChoiceProps) {
  const { form, isDisabled, hasChoice, isFoldable, sisters } = props;
  const [isListShown, setIsListShown] = useState(true);
  const clubs = form.secondarySignupSources.filter(({ clubName }) => clubName);
  function choose(chosen: string[]) {
    form.secondarySubscriptions = chosen;
    form.secondarySub = chosen.length === clubs.length;
  }
  const text = t(
    "text.reserve_table.checkbox.receive_updates",
    `Click here to receive the latest news from our affiliated ${sisters}.`,
  );
  if (!text || !clubs.length) return null;
  const box = (
    <Checkbox
      _text={{ color: "role.body", fontSize: 14, fontWeight: 300, lineHeight: 20 }}
      alignItems="flex-start"
      isChecked={form.secondarySubscriptions.length === clubs.length}
      isDisabled={isDisabled}
      onChange={(isWanted) => choose(isWanted ? clubs.map(({ clubName }) => clubName) : [])}
    >
      {text}
    </Checkbox>
  );
  return (
    <>
      {hasChoice && isFoldable ? (
        <Folding isOpen={isListShown} onPress={() => setIsListShown(!isListShown)}>
          {box}
        </Folding>
      ) : (
        box
      )}
      {hasChoice && isListShown ? (
        <JoinEclub
          disableReservation={isDisabled}
          secondarySignupSources={clubs}
          setSubscriptions={choose}
          subscriptions={form.secondarySubscriptions}
        />
      ) : null}
    </>
  );
});

interface FoldingProps {
  isOpen: boolean;
  onPress: () => void;
  children: ReactNode;
}

const Folding = ({ isOpen, onPress, children }: FoldingProps) => (
  <HStack alignItems="center" justifyContent="space-between" space={3}>
    <Box flexShrink={1}>{children}</Box>
    <Pressable
      accessibilityLabel="Affiliated brands"
      alignItems="center"
      aria-expanded={isOpen}
      boxSize="44px"
      justifyContent="center"
      onPress={onPress}
    >
      <ArrowIcon direction={isOpen ? "up" : "down"} height={16} width={8} />
    </Pressable>
  </HStack>
);
