/*
 * Shows one club shopping list, whose items can be checked, deleted and added. The hook supplies
 * the data and the changes; this component only keeps whether the input row is open. The footer's
 * add button and that input work together, so several items can be typed in a row without losing
 * the keyboard.
 */
import { useRef, useState } from 'react';
import { Container } from '@/components/Container/Container';
import { List, type ListHandle } from '@/components/List/List';
import { AddRow } from '@/components/lists/ShoppingListsList/parts';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useNavigator } from '@/hooks/useNavigator';
import { keyboard } from '@/platform/keyboard';
import { ListFrame, ListName } from '../ListFrame';
import { ItemRow } from './ItemRow';
import { NewItemRow } from './NewItemRow';
import { useShoppingListDetails } from './useShoppingListDetails';

/**
 * Another id remounts the content, which closes an input row left open for the previous list.
 */
export function ShoppingListDetails() {
  const { id = '' } = useNavigator<'club_shopping_list_details'>().params;
  return (
    <ListFrame>
      <Items key={id} id={id} />
    </ListFrame>
  );
}

function Items({ id }: { id: string }) {
  // Details that are already there stay visible during a refresh; the shimmer appears only when
  // there are none yet.
  const { details, isFetching, onRefresh, onAddItem, onToggleCheck, onDeleteItem } = useShoppingListDetails(id);
  const [showNewItemInput, setShowNewItemInput] = useState(false);
  const list = useRef<ListHandle>(null);
  // The first press on the add button opens the input; while it is open, a press adds the typed
  // name and focuses the field again. The button sits in a wrapper that keeps the focus, since a
  // blur would add the name and close the row.
  const newItemRow = useRef<{ addAndKeepFocus: () => void }>(null);
  // Without an id there is nothing to fetch again, so no retry is offered.
  if (id && !details && !isFetching) return <TryAgain onPress={onRefresh} />;

  return (
    <List
      ref={list}
      px="t4"
      pb="t4"
      items={details?.items}
      keyExtractor={(_, index) => String(index)}
      renderItem={(item, index) => (
        <ItemRow item={item} index={index} onToggle={onToggleCheck} onDelete={onDeleteItem} />
      )}
      loading={!details && isFetching}
      placeholder={<ClubListShimmer />}
      header={<ListName name={details?.name ?? ''} />}
      stickyHeader
      footer={
        details && (
          <>
            {showNewItemInput && (
              <NewItemRow
                ref={newItemRow}
                onAdd={(name) => {
                  onAddItem(name);
                  // The new row is laid out a frame later.
                  requestAnimationFrame(() => list.current?.scrollToEnd());
                }}
                onBlur={() => setShowNewItemInput(false)}
              />
            )}
            <Container {...keyboard.keepsFocus}>
              <AddRow
                label="screen.club_shopping_list_details.add_item_button"
                testID="addNewShoppingListItem"
                onPress={() => (showNewItemInput ? newItemRow.current?.addAndKeepFocus() : setShowNewItemInput(true))}
              />
            </Container>
          </>
        )
      }
      empty={null}
      keyboardGap={75}
      onRefresh={id ? onRefresh : undefined}
      isRefreshing={isFetching}
    />
  );
}

/**
 * Mirrors the list's layout: a centred name, then six rows with a checkbox, a text and a remove
 * button.
 */
const ClubListShimmer = () => (
  <Container gap="t6" pt="t4">
    <Shimmer width={200} height={20} style={{ alignSelf: 'center' }} />
    {Array.from({ length: 6 }, (_, row) => (
      <Container key={row} flexDirection="row" gap="t4">
        <Shimmer width={16} height={16} />
        <Shimmer height={16} style={{ flex: 1 }} />
        <Shimmer width={16} height={16} />
      </Container>
    ))}
  </Container>
);
