/*
 * Puts a filter button in the navigation header and shows the filters in a bottom sheet. The
 * button lives in the header but changes state held here, through a handler handed over in the
 * navigation options. Choices collect inside the sheet and reach the caller only through its apply
 * or clear button, both of which also close it; closing it any other way drops them.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { CompositionColor } from '@/api/enums.generated';
import { headerButtonInset } from '@/components/BackButton/headerButtonInset';
import { BottomSheetNew, ScrollView } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { IconButton } from '@/components/IconButton/IconButton';
import { useColorScheme, useTheme } from '@/theme';
import { translate } from '@/translations';
import { FilterRow } from './FilterRow';
import { hasBadge, selectionOf, type Filters, type FilterSelection } from './filters';

export interface FilterProps {
  filters: Filters;
  /**
   * Gets the selection of the whole sheet, not only what changed.
   */
  onApplyFilters: (selection: FilterSelection) => void;
}

/** Adds a filter button to the screen's header. Its sheet renders here, inside the screen's providers. */
export function Filter({ filters, onApplyFilters }: FilterProps) {
  const navigation = useNavigation();
  const [isOpen, setIsOpen] = useState(false);
  // Used as the key of the sheet's content. Say it is 1 and the shopper closes the sheet without
  // applying: the next opening makes it 2, which mounts the content anew with no leftover changes.
  const [openCount, setOpenCount] = useState(0);
  const isActive = hasBadge(filters);

  // A layout effect sets the header before the screen is painted. It runs again when `isActive`
  // changes, as the button in the options would otherwise keep its old dot.
  useLayoutEffect(() => {
    const open = () => {
      // Counts from the latest state, because this handler outlives the render that made it and
      // would see an old count.
      setOpenCount((count) => count + 1);
      setIsOpen(true);
    };
    navigation.setOptions({ headerRight: () => <FilterButton isActive={isActive} onPress={open} /> });
    // Takes the button away when the filter unmounts, since the header belongs to the screen and
    // not to this component.
    return () => navigation.setOptions({ headerRight: undefined });
  }, [navigation, isActive]);

  // Shared by the apply and clear buttons.
  const apply = (selection: FilterSelection) => {
    onApplyFilters(selection);
    setIsOpen(false);
  };
  return (
    <BottomSheetNew
      open={isOpen}
      onClose={() => setIsOpen(false)}
      label="accessibility.component.search_bar.filter"
      containerPx="t0"
    >
      <Choices key={openCount} filters={filters} onApplyFilters={apply} />
    </BottomSheetNew>
  );
}

/**
 * The dot is only visual, so the label also says whether filters are active. The dot lies over the
 * icon's corner and lets touches through to the button.
 */
function FilterButton({ isActive, onPress }: { isActive: boolean; onPress: () => void }) {
  const { header } = useTheme().components;
  const { composeClientColors } = useColorScheme();
  const dotColors = composeClientColors({ ...header, reverseScheme: true, minimalFallback: CompositionColor.PRIMARY });
  return (
    <Container style={headerButtonInset} p="t1">
      <IconButton
        testID="filter"
        accessibilityLabel={translate(`accessibility.component.search_bar.${isActive ? 'filter_active' : 'filter'}`)}
        iconName="sliders"
        iconSize="2xl"
        iconColor={composeClientColors(header)?.color}
        onPress={onPress}
      />
      {isActive && (
        <Container
          position="absolute"
          top={0}
          right={0}
          size={10}
          borderRadius={5}
          bg={dotColors?.backgroundColor}
          style={{ pointerEvents: 'none' }}
        />
      )}
    </Container>
  );
}

function Choices({ filters, onApplyFilters }: FilterProps) {
  // Holds only the filters touched since the sheet opened. If a and b start as [x] and [y] and b
  // is changed to [z], the merged selection is a [x], b [z]. Copying the starting values in here
  // instead would miss filters that load later.
  const [changes, setChanges] = useState<FilterSelection>({});
  // Filters may still load while the sheet is open.
  const selection = { ...selectionOf(filters, 'initialSelection'), ...changes };

  // Filters without options get no row. A change replaces one filter's list and keeps the other
  // changes. The clear button applies the defaults at once, ignoring both the changes and the
  // initial selection.
  return (
    <Container flexShrink={1} gap="t6">
      <ScrollView>
        <Container gap="t6">
          {Object.entries(filters)
            .filter(([, { options }]) => options.length > 0)
            .map(([key, group]) => (
              <FilterRow
                key={key}
                title={key}
                group={group}
                selection={selection[key] ?? []}
                onChange={(chosen) => setChanges({ ...changes, [key]: chosen })}
              />
            ))}
        </Container>
      </ScrollView>
      <Container flexDirection="row" gap="t4" px="t5">
        <Button
          flex={1}
          size="sm"
          variant="default"
          testID="clearButton"
          onPress={() => onApplyFilters(selectionOf(filters, 'default'))}
        >
          screen.search.filter.clear_button
        </Button>
        <Button flex={1} size="sm" testID="applyButton" onPress={() => onApplyFilters(selection)}>
          screen.search.filter.apply_button
        </Button>
      </Container>
    </Container>
  );
}
