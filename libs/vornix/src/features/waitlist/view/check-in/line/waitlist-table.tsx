/*
 * Lists the parties in the line under a fixed row of titles. The list comes from the visit's
 * model, and FlatList turns its items into rows through renderRow. Titles and rows are built from
 * the same Cell, which is what lines up their columns. The guest's own row gets a different
 * background, a readable name and its own mention for screen readers.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { FlatList } from "vornix/ui/elements/flat-list";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { PopoverWrapper } from "vornix/widgets/tooltips/popover-wrapper";
import type { WaitlistRow } from "../../../check-in/full-waitlist";
import { useMiddleOfWindow } from "../use-middle-of-window";
import { useVisit } from "../use-visit";

/** The table of the parties in the line. The names of other guests are masked. */
export const WaitlistTable = observer(function WaitlistTable() {
  // Read inside an observer, so a replaced list re-renders the table. Before there is a list, the
  // fallback to an empty array leaves the titles standing alone.
  const { fullWaitlist } = useVisit().waitListVisibilityModel;
  return (
    <Box bg="role.card" flex={1}>
      <Titles />
      <FlatList
        data={fullWaitlist ?? []}
        flex={1}
        keyExtractor={({ id }) => id}
        renderItem={renderRow}
      />
    </Box>
  );
});

/**
 * Defined outside the component, so FlatList gets the same function on each render. It creates an
 * element instead of calling the row function, because the row uses a hook and needs a component
 * instance of its own.
 */
const renderRow = ({ item }: { item: WaitlistRow }) => <WaitListTableSlot waitListItem={item} />;

/**
 * The cells share the width equally. This lines up the columns as long as titles and rows have the
 * same number of cells, here five, and the same padding and spacing. The children are optional, as
 * a cell may be blank.
 */
const Cell = ({ children }: { children?: ReactNode }) => (
  <Box alignItems="center" flex={1} justifyContent="center">
    {children}
  </Box>
);

const Title = ({ children }: { children: string }) => (
  <Text py={0} variant="waitlistTableHeaderText">
    {children}
  </Text>
);

/**
 * The order of the titles must match the order of the cells in WaitListTableSlot, since nothing
 * else ties a title to its column.
 */
const Titles = () => (
  <HStack alignItems="center" bg="waitlistTableHeaderBg" minHeight="44px" px={2} space={1}>
    <Cell>
      <Title>{t("label.waitlist.table_header_position", "Position")}</Title>
    </Cell>
    <Cell>
      <Title>{t("label.waitlist.table_header_name", "Name")}</Title>
    </Cell>
    <Cell>
      <Title>{t("label.waitlist.table_header_party_size", "Party size")}</Title>
    </Cell>
    <Cell>
      <Title>{t("label.waitlist.table_header_checked_in", "Checked in?")}</Title>
    </Cell>
    <Cell>
      <HStack alignItems="center" space={1}>
        <Title>{t("label.waitlist.table_header_joined_by", "Joined by")}</Title>
        <PopoverWrapper
          placement="bottom right"
          popoverBackgroundColor="waitlistTableInfoBg"
          popoverContent={<JoinedByInfo />}
          triggerElement={<BrandIcon height={14} iconName="full-waitlist-info" width={14} />}
        />
      </HStack>
    </Cell>
  </HStack>
);

/**
 * The content of the popover that opens from the icon beside the last title.
 */
const JoinedByInfo = () => (
  <HStack alignItems="center" space={2}>
    <BrandIcon height={24} iconName="full-wait-list-tool-info" width={24} />
    <Text color="waitlistTableInfoText" flexShrink={1} fontSize={13} lineHeight={18}>
      {t(
        "label.waitlist.table_joinedby_info",
        "Did you know you can join the waitlist before you arrive?\nSave time and get in line!",
      )}
    </Text>
  </HStack>
);

/**
 * Not an observer itself, so it doesn't track the item's fields on its own; it shows what it is
 * given when it renders.
 */
function WaitListTableSlot({ waitListItem: party }: { waitListItem: WaitlistRow }) {
  const { position, name, partySize, checkedIn, joinedBy, user } = party;
  // The row is read out as one sentence. The guest's own row with position 3, a party of 4 and a
  // check-in gives "Position 3, your party, party of 4, checked in". For other rows the second
  // entry is falsy and the filter drops it. The name is never part of the sentence.
  const reading = [
    `Position ${position}`,
    user && "your party",
    `party of ${partySize}`,
    checkedIn ? "checked in" : "not checked in",
  ];
  // Being accessible makes the row a single element with the label above, in place of five loose
  // cells. Other guests' names are also hidden from screen readers, and no name can be selected. A
  // missing position or size shows as blank, not as "null". The last cell is blank for "WalkIn"
  // alone, so any other value, even a missing one, shows the mobile icon.
  return (
    <HStack
      accessibilityLabel={reading.filter(Boolean).join(", ")}
      accessible
      bg={user ? "selectedWaitlistRow" : "white"}
      borderBottomWidth={1}
      borderColor="waitlistTableRowSeperator"
      height="52px"
      px={2}
      ref={useMiddleOfWindow(user)}
      space={1}
    >
      <Cell>
        <Text py={0} variant="waitlistTableText">
          {String(position ?? "")}
        </Text>
      </Cell>
      <Cell>
        <Text
          aria-hidden={!user}
          my={0}
          noOfLines={1}
          py={0}
          selectable={false}
          variant={user ? "waitlistTableText" : "waitlistTableNotUserName"}
        >
          {name}
        </Text>
      </Cell>
      <Cell>
        <Text py={0} variant="waitlistTableText">
          {String(partySize ?? "")}
        </Text>
      </Cell>
      <Cell>
        <BrandIcon height={20} iconName={checkedIn ? "checked-in" : "not-checked-in"} width={20} />
      </Cell>
      <Cell>
        {joinedBy === "WalkIn" ? null : (
          <BrandIcon height={20} iconName="joined-by-mobile" width={20} />
        )}
      </Cell>
    </HStack>
  );
}
