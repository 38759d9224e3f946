/*
 * Renders the checkboxes without holding any state: the selection comes in as ids, and each press
 * reports a complete new array through `onChange`. The parent has to pass that back as
 * `selectedIds` for the marks to change.
 */
import { Fragment } from 'react';
import { Container } from '@/components/Container/Container';
import { Separator } from '@/components/Separator/Separator';
import { Text } from '@/components/Text/Text';
import { translate } from '@/translations';
import { CheckRow } from './CheckRow';
import { itemCount } from './parts';

interface ListChoiceProps {
  lists: readonly { id: string; name: string; items: readonly unknown[] }[];
  /** The ids of the selected lists. */
  selectedIds: string[];
  onChange: (ids: string[]) => void;
}

/** A checkbox for each list, below one for all of them. */
export function ListChoice({ lists, selectedIds, onChange }: ListChoiceProps) {
  const ids = lists.map(({ id }) => id);
  // Comparing lengths suffices only if `selectedIds` has no duplicates and no ids of other lists.
  // With 2 of 3 selected, a press on the upper row selects all 3; the next press clears them.
  const areAllSelected = selectedIds.length === lists.length;
  // From ['a', 'b'], toggling 'a' gives ['b'], and toggling it again gives ['b', 'a']: the order
  // is that of selection.
  const toggle = (id: string) =>
    onChange(selectedIds.includes(id) ? selectedIds.filter((each) => each !== id) : [...selectedIds, id]);

  return (
    <>
      <CheckRow
        name={translate('screen.shopping_lists.all')}
        testID="select-all"
        checked={areAllSelected}
        onPress={() => onChange(areAllSelected ? [] : ids)}
      >
        <Text fontSize="lg" fontWeight="600">
          screen.shopping_lists.all
        </Text>
      </CheckRow>
      <Separator />
      {lists.map((list, index) => (
        <Fragment key={list.id}>
          <CheckRow
            name={list.name}
            testID={`select-${index}`}
            checked={selectedIds.includes(list.id)}
            onPress={() => toggle(list.id)}
          >
            <Container flex={1}>
              <Text raw fontSize="lg" fontWeight="600">
                {list.name}
              </Text>
              <Text raw fontWeight="500" color="gray.600">
                {itemCount(list)}
              </Text>
            </Container>
          </CheckRow>
          <Separator />
        </Fragment>
      ))}
    </>
  );
}
